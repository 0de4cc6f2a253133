import type { Messages } from "./es.ts";

export const ja: Messages = {
  nav: {
    languages: "言語",
  },
  global: {
    nav: {
      home: "ホーム",
      library: "ライブラリ",
      online: "オンラインルーム",
      ranking: "ランキング",
      languages: "言語",
      settings: "設定",
    },
    common: {
      featuredPlay: "注目ゲームをプレイ",
      exploreRooms: "ルームを見る",
      playOffline: "オフラインでプレイ",
      play: "プレイ",
      accept: "受ける",
      installSystem: "システムをインストール",
      installEmulator: "エミュレーターをインストール",
      refreshList: "リストを更新",
      refreshDetection: "検出を更新",
      openFolder: "フォルダーを開く",
      openBiosFolder: "BIOSフォルダーを開く",
      openRomsFolder: "ROMフォルダーを開く",
      selectExternalRomsFolder: "外部ROMフォルダーを選択",
      openEmulatorFolder: "エミュレーターフォルダーを開く",
      selectExternalPath: "外部パスを選択",
      closeNotice: "通知を閉じる",
    },
    status: {
      available: "利用可能",
      romMissing: "ROMがありません",
      emulatorMissing: "エミュレーターがありません",
      emulatorAndRomMissing: "エミュレーターとROMがありません",
      pending: "保留",
    },
    labels: {
      game: "ゲーム",
      system: "システム",
      status: "状態",
      selectedGame: "選択したゲーム",
      unknownSystem: "不明なシステム",
    },
    alerts: {
      gameReadyDetails:
        "このゲームは準備ができています。「プレイ」ボタンで開始できます。フォルダーを開いてファイルや設定を確認することもできます。",
      romMissingDetails:
        "ゲームのファイルがありません。ROMフォルダーを開いて該当するファイルを入れ、「リストを更新」を押してください。",
      emulatorMissingDetails:
        "ROMは検出されているようですが、必要なエミュレーターがありません。エミュレーターフォルダーを開き、該当する実行ファイルを入れてください。",
      bothMissingDetails:
        "エミュレーターとゲームのファイルの両方がありません。まずEngineにエミュレーターを入れ、次にROMを該当するフォルダーに追加してください。",
      reviewDetails: "このゲームはまだ確認が必要です。エミュレーター、ROM、設定を確認してください。",
    },
  },
  updater: {
    updateAndRestart: "アップデートして再起動",
    installing: "再起動しています…",
    eyebrow: "NEBRIX · アップデート",
    availableTitle: "新しいアップデートがあります",
    downloadingTitle: "Nebrixをアップデート中",
    downloadedTitle: "アップデートの準備ができました",
    errorTitle: "アップデートを完了できませんでした",
    currentVersion: "現在のバージョン",
    newVersion: "新しいバージョン",
    progress: "進行状況",
    downloaded: "ダウンロード済み",
    whatsNew: "新機能",
    understood: "確認",
    close: "閉じる",
    availableText: "Nebrixの新しいバージョンが見つかりました。ダウンロードは自動的に始まります。",
    downloadingText: "アップデートを安全にダウンロードしています。",
    downloadedText:
      "新しいバージョンのダウンロードが完了しました。アプリケーションを閉じると、Nebrixが自動的にインストールします。",
    errorText:
      "アップデートを完了できませんでした。現在のバージョンをそのまま使い、後でもう一度お試しください。",
    downloadingNote: "ダウンロードが終わるまでNebrixを閉じないでください。",
  },
  languages: {
    eyebrow: "NEBRIX · 言語",
    titleLead: "Nebrixをあなたの",
    titleAccent: "言語で。",
    current: "現在の言語",
    live: "すぐに切り替え",
    persistent: "自動保存",
    noRestart: "Nebrixの再起動は不要",
    sectionTitle: "言語を選択",
    active: "選択中",
    choose: "選択",
    footerTitle: "ひとつの体験を、4つの言語で。",
    cards: {
      es: "Nebrixのインターフェースをスペイン語で表示します。",
      en: "Nebrixのインターフェースを英語で表示します。",
      ptBR: "Nebrixのインターフェースをブラジルポルトガル語で表示します。",
      ja: "Nebrixのインターフェースを日本語で表示します。",
    },
    subtitle:
      "インターフェースの言語を選んでください。すぐに切り替わり、次にNebrixを開いたときも選択が保たれます。",
    sectionText:
      "いつでも変更できます。この最初のバージョンは、今後Nebrixの画面全体を翻訳するための土台です。",
    footerText: "Nebrixのデザインと名前は、どの言語でも変わりません。",
  },
};
