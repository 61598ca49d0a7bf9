/*
 * Stages the message boxes, notices, small shared items, payment and account sheets, and loading
 * screens. Most of it goes straight to a popup's own opening method; the speech bubbles and item
 * rows are laid out by hand through ShowSpeech and ShowItems, which place nodes in the safe area
 * around its centre. TextOf turns a key into text for calls that are given finished text here,
 * while other calls are given the key itself.
 */
namespace LateInnings.Pictures;

/// <summary>The start, and the popups and items that all screens share.</summary>
internal sealed class SharedMoments : IMoments
{
    public Dictionary<string, Action> Moments => new()
    {
        ["message"] = static () => Ui_MessagePopup.NotifyByKey("Popup.Title.ConnectionError", "Info.DisconnectServer"),
        ["question"] = static () => Ui_MessagePopup.QuestionByKey("GameEndPU.PopupTitle", "GameEndPU.PopupContents", null, null),
        ["message_option"] = static () =>
        {
            var popup = MainManager.Popup.OpenPopup<Ui_MessagePopup>()!;
            // Title and body are passed as finished text, but the buttons get keys or a plain
            // number such as 300. The toggle is added afterwards, on top of the three buttons.
            popup.SetMessagePopup(TextOf("PopupTitle.NetworkError"), TextOf("Info.NotEnoughStorage"),
            [
                new("ButtonTxt.Cancel", Ui_MessagePopup.ButtonSelection.Red, null),
                new("300", Ui_MessagePopup.ButtonSelection.PayGreen, null),
                new("ButtonTxt.Connect", Ui_MessagePopup.ButtonSelection.Yellow, null),
            ]);
            popup.SetPopupOption(Ui_MessagePopup.ePopupOption.Toggle, ["Setting_AgreePush", true]);
        },
        ["message_untitled"] = static () => Ui_MessagePopup.Notify("", TextOf("Info.MaintenanceNotice")),
        ["message_closing"] = static () =>
        {
            Ui_MessagePopup.Notify("", "");
            // The world runs on between opening and closing, so that the close begins on a popup
            // that has had time to appear; without it both would fall in the same moment.
            World.Current.Run(30);
            Ui_MessagePopup.CloseMessage();
        },
        ["maintenance"] = static () => Ui_MaintenancePopup.Notify(
            TextOf("Info.MaintenanceNotice"),
            "The grass is being cut. Your club keeps everything.\n2026-03-04 08:00\n~\n2026-03-04 10:00"),
        ["toast"] = static () => MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()!.SetTextMessage("Shop.Purchased"),
        ["alarm"] = static () =>
        {
            var popup = MainManager.Popup.OpenPopup<Ui_TopAlarmPopup>()!;
            // The alarm gets its text and its numbers, 9 and 12, before it starts to play.
            popup.SetAlarm("Row.MissionBaseData.2.Name", 9, 12);
            popup.StartTopAlarm();
        },
        ["connecting"] = static () => MainManager.Popup.OpenPopup<Ui_NetworkLoadingPopup>(),
        ["tips"] = static () => MainManager.Popup.OpenPopup<Ui_TooltipPopup>(),
        ["speech"] = static () =>
        {
            // The six bubbles cover both opening methods with all three pivots used here. They
            // stand 200 apart in height, so that none hides another.
            ShowSpeech(1200, 120, static box => box.OpenTalkbox, "Info.DisconnectServer", Ui_TalkBox.TalkBoxPivot.Left);
            ShowSpeech(1000, 375, static box => box.OpenTalkbox, "ButtonTxt.Ok", Ui_TalkBox.TalkBoxPivot.Center);
            ShowSpeech(800, 630, static box => box.OpenTalkbox, "Shop.Purchased", Ui_TalkBox.TalkBoxPivot.Right);
            ShowSpeech(600, 120, static box => box.OpenReverseTalkbox, "ButtonTxt.Ok", Ui_TalkBox.TalkBoxPivot.Right);
            ShowSpeech(400, 375, static box => box.OpenReverseTalkbox, "Shop.Purchased", Ui_TalkBox.TalkBoxPivot.Center);
            ShowSpeech(200, 630, static box => box.OpenReverseTalkbox, "ButtonTxt.Ok", Ui_TalkBox.TalkBoxPivot.Left);
        },
        ["items"] = static () =>
        {
            // The background opens first, so that the items created afterwards lie on it and not
            // on an empty screen.
            MainManager.UI.OpenWindow<Ui_BackgroundTexture>();
            ShowItems<Ui_StatItem>(0, 4, static (item, n) => item.SetStat("StatName.Fielding", 38 * n));
            ShowItems<Ui_StatInfoItem>(1, 3, static (item, n) => item.SetStatInfo("Row.CardStatsBaseData.2.Name", $"{n * 1234}"));
            ShowItems<Ui_BallDeckItem>(
                2, 4, static (item, n) => item.SetBallDeckItemByDeck(new BallInfo(n) { BallHaveCount = 1234 }, null));
        },
        ["agreement"] = Ui_AgreementPopup.Show,
        ["page"] = static () =>
        {
            Ui_WebViewPopup.OpenPrivacyPolicy(static _ => { });
            // The web view is given a page written here, so the picture has known content, with a
            // heading, a list and localized text side by side.
            MainManager.Popup.GetPopup<Ui_WebViewPopup>()!.webviewObject.Show($"""
                <body><h1>Opening day</h1><p class="day">2026-03-04</p><p>{TextOf("Info.DisconnectServer")}</p>
                <h2>What to bring</h2><ul><li>a glove</li><li>{TextOf("Info.NotEnoughStorage")}</li></ul></body>
                """);
        },
        ["payment"] = static () =>
            PaymentSheet.Ask(new StoreProduct { title = "Fistful of Gems", priceText = "$4.99" }, static _ => { }),
        ["ad"] = static () => MainManager.Popup.OpenPopup<AdScreen>()!.Play(static _ => { }),
        ["account"] = static () => AccountSheet.Ask("ButtonTxt.SignFacebook", static _ => { }),
        ["loading_tip"] = static () =>
        {
            // Both static values are set before the load, so that they are in place whenever the
            // loading scene first reads them.
            LoadingSceneManager.nextScene = SceneNames.MatchLoading;
            GameConfig.TooltipConditionValue = 1;
            World.Current.Scenes.Load(SceneNames.Loading);
        },
        ["title_loading"] = static () => MainManager.UI.OpenWindow<UITitle>()!
            .SetDownloadProgressValue(MainManager.Localization.GetLocalizationIncludeBuild("Load.Login"), 0.68f),
    };

    /// <summary>
    /// Creates count items of one type and lets fill give them their values. The number passed to
    /// fill starts at 1, so a value such as 38 * n is never zero and differs from row to row.
    /// </summary>
    private static void ShowItems<T>(int block, int count, Action<T, int> fill)
        where T : UIItem
    {
        for (var n = 1; n <= count; n++)
        {
            var item = MainManager.UI.CreateUIItem<T>(MainManager.UI.SafeArea!)!;
            // Rows are 100 apart and blocks 460: block 0 runs from 680 down to 380, block 1 starts
            // at 220 and block 2 at -240. A block of more than four rows would run into the next
            // one.
            item.Node.LocalPosition = new System.Numerics.Vector3(0, 780 - (block * 460) - (n * 100), 0);
            fill(item, n);
        }
    }

    /// <summary>
    /// The caller passes a function that picks the opening method, because the bubble itself is
    /// only created in here. It points at a small icon made for the purpose, so that the pivot can
    /// be judged against a visible target.
    /// </summary>
    private static void ShowSpeech(
        float fromTop,
        float fromLeft,
        Func<Ui_TalkBox, Action<Node?, string, Ui_TalkBox.TalkBoxPivot>> open,
        string key,
        Ui_TalkBox.TalkBoxPivot pivot)
    {
        var screen = MainManager.UI.SafeArea!;
        var target = new Node("target", screen).Add<Image>();
        target.Sprite = Bundle.Find<Sprite>("icon_info");
        target.SetNativeSize();
        // Turns distances from the top left into positions around the centre, with y upwards: 1200
        // from the top and 120 from the left become (-255, -388), and 375 from the left is the
        // middle.
        target.Node.LocalPosition = new System.Numerics.Vector3(fromLeft - 375, 812 - fromTop, 0);
        // The target already has its sprite, size and place when the bubble opens on it.
        open(MainManager.UI.NewUIItem<Ui_TalkBox>(screen)!)(target.Node, key, pivot);
    }

    private static string TextOf(string key) => MainManager.Localization.GetUILocalizedValue(key);
}
