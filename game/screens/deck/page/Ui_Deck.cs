namespace LateInnings;

/// <summary>The lobby's deck page: line-up, rotation, gear, and everything the player owns.</summary>
public class Ui_Deck : UIWindow
{
    public DeckMode? eDeckMode;
    public int SelectDeckPreset;

    public enum DeckMode { Normal, Use, BattingOrderChange, PitcherOrderChange, Defense, DefenseChange, DefenseUse, GearUse }

    public static Ui_Deck? Current => MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetDeckUI();

    public static bool HasLevelledUp => MainManager.MyInfo.GetUserSwitchInfo(3) != null;

    public void UpdateDeckUI(GameDefine.eCardType cardType) { }

    public void InitDeckUI() { }

    public void SetDeckSetting(int preset) { }

    public void SetGearDeckSetting(int preset) { }

    public void SetBatDeckSetting() { }

    public void SetBallDeckSetting() { }

    public void SetChangeDirectionPosition(long cardItemId) { }

    public void ReceiveAutodeckSetting() { }

    public void CompleteAutoDeckSetting() { }

    public void PlayReverseBackgroundMaskAnimation() { }

    public void OnClickUseCancel() { }

    public void OnClickInfoButton() { }

    public void OnClickChangeButton() { }

    public void OnClickPlayerChagneButton() { }

    public void OnClickAutoPosition() { }

    public void OnClickGearRefundButton() { }

    public void SetExpiredGearTap() { }

    public void SetAutoPositionImage(bool active) { }

    public CardInfo? GetFirstOrderItem() => null;

    public CardInfo? GetLastOrderItem() => null;

    /// <summary>Brings an item of the deck into view; true while it still moves.</summary>
    public bool AutoMoveStartGuide(Node item) => false;

    public string GetBattingDeckFirstRareOverRarityPlayerPrefabName() => "";

    public string GetBattingDeckUgradeAblePlayerPrefabName() => "";

    public string GetCFPositionPrefabChangeButtonName() => "";

    public string GetNo3PositionPrefabChagneButtonName() => "";
}
