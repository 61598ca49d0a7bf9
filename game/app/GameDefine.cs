/*
 * Defines the messages by which managers and screens learn of changes, and the payload that
 * travels with them. A message for managers goes through MainManager.SendEvent, which calls
 * OnReceiveEvent on each registered manager with the same payload. The payload is optional there,
 * so a receiver can get null instead of a struct. Screens have an enum of their own, and several
 * names stand in both, but the two don't share numbers: MissionUpdate is 14 for managers and 0 for
 * screens. A cast from one to the other would therefore pick a wrong message, so translate by
 * name.
 */
namespace LateInnings;

/// <summary>Numbers with a name that the whole game shares.</summary>
public static partial class GameDefine
{
    /// <summary>What a message carries. A sender fills only the arrays that its message needs.</summary>
    public struct EventParam
    {
        /// <summary>
        /// An array that the sender leaves out is null, not empty: new EventParam() has nothing but
        /// nulls. Copies of the struct share their arrays, so a listener that changes an element
        /// changes it for those that hear the message after it.
        /// </summary>
        public int[]? intValue;
        public float[]? floatValue;
        public string[]? strValue;
        public double[]? doubleValue;
        public long[]? longValue;
        public uint[]? uintValue;
        public bool[]? boolValue;
    }

    /// <summary>Messages that every manager receives.</summary>
    public enum eEvent
    {
        /// <summary>
        /// DestroyManager is sent by AllDestroyManager before it clears its lists and destroys the
        /// root, so managers are still registered when they hear it. RestartGame ends its managers
        /// without this message.
        /// </summary>
        CurrencyUpdate, DeckUpdate, DeckChangeUseMode, AssetDownloadUpdate, AssetDownComplete, AssetDownFail,
        LoadAssetBundleComplete, DestroyManager, NoHaveAssetBundle, PlatformLoginComplete,
        PlatformLoginCompleterForEditor, LoginComplete, SceneChangeComplete, OpenTopAlarm, MissionUpdate,
        FieldBonusUpdate, ShopUpdate, BottomMenuUpdownMove, TopMenuUpdownMove, BattleReady, FacebookDataUpdate,
        PhotonRegistRoomComplete, BotPlayRegistRoomComplete, StartTopAlarm, OpenSearchMatching,
        OpenSearchMatchingTutorial, ShowAds, ShowInboxAdsReward, GameOptionConfigUpdate, BottomSocialAlramUpdate,
        PhotonConnectComplete, PhotonCreatedRoom, Photon, BuyIAPProduct, GemWealthUpdate, CoinWealthUpdate,
        TrophyWealthUpdate, CheckConditionPopup, OpenNextConditionPopup, NightPushOnOff, BottomShopAlarmUpdate,
        CheckCardChangeTutorial, DeckTutorialStart
    }

    /// <summary>Messages that the open screens receive.</summary>
    public enum eUIEvnet
    {
        MissionUpdate, FieldBonusUpdate, DeckUpdate, ShopUpdate, BattleReady, FacebookDataUpdate, DeckChangeUseMode,
        MoveBottomMenu, StartBattleBotPlay, OpenSearchMatching, OpenSearchMatchingTutorial, ShowCoinCharge,
        HideCoinCharge, ShowGemCharge, HideGemCharge, AccountLinkUpdate, FacebookSocialLoginComplete,
        TopCoinTextAnimation, TopCoinFlash, TopGemTextAnimation, TopGemFlash, TopTrophyTextAnimation,
        TopTrophyFlash, LobobyFieldBonusFlash, GameOptionConfigUpdate, ProfileUpdate, IAPInitComplete,
        ViewConditionPopup, AdsInfoUpdate, AssetbundleDownloadComplete, ShowLobbyBannerAnimation,
        HideLobbyBannerAnimation, NewSeasonStart, StadiumSelectInit, IsDeckNewCardAlram, SmoothMoveDeck,
        StartGuideClickDeckItem, StartGuideUpgradeStart, StartGuideAutoPositionComplete, StadiumUnlockDirectionEnd,
        NickNameExistCheckComplete, DailyCardUpdate, TrophyRoadUIUpdte, CardExpDirectionEnd,
        CheckCardChangeTutorial, TutorialBackOpenComplete, TrophyroadDirectionEnd, TutorialPlayerInfoPopupClose
    }
}
