using System.Numerics;

namespace LateInnings;

/// <summary>The lobby's home page: stadiums, chests, and the way into a match.</summary>
public class Ui_Lobby : UIWindow
{
    public Node GamePlayDirectionTrs = null!;
    public Node FieldBonusDirectionTrs = null!;

    public static bool IsEscapable() => true;

    /// <summary>Where rewards of matches and of the field bonus fly from.</summary>
    public Vector3 GetGamePlayButtonWorldPosotion() => GamePlayDirectionTrs.Position;

    public Vector3 GetFieldBonusWorldPosition() => FieldBonusDirectionTrs.Position;

    /// <summary>An arena or a ranking has just been unlocked, and the page celebrates it.</summary>
    public bool GetUltimateArenaDirectionActive() => false;

    public bool GetRankingDirectionActive() => false;

    public void SendStadiumItemSearchMatching(int stadiumIndex, bool isBot) { }

    /// <summary>Shows the stadium's download in place of the play button, or the reverse.</summary>
    public void SetChangeDownloadProcess(bool view) { }

    public void SendStadiumDownloadProgressValue(float progress) { }

    public void SetStartGuide() { }

    public void StartForcedPopup() { }

    public void CheckGearExpiredPopup() { }

    public void StartArenaUpdateProcess() { }

    public void UpdateArenaIcon() { }

    public void UnlockArena() { }

    public void UnlockRanking() { }

    public void ChangeTier(int oldTier, int newTier) { }

    public void SetRewardChest(ChestSlotDto? slots, List<bool>? isNew = null) { }

    public Ui_RewardSlot? GetPVPRewardSlot(int index) => null;

    public Ui_RewardSlot? GetOpeningChest() => null;

    public int GetOpeningChestCount() => 0;

    public bool CheckEmptyBagSlot() => false;

    public void UpdateLobbyMissionData() { }

    public void SetTrophyRoadNoti() { }

    public void AdsRewardDirection(GameDefine.eAdsTag tag, long userAdsRewardId, AdsRewardDto[]? rewards) { }

    public void SetPortraitTexture() { }

    public void OnclickTrophyRoad() { }

    public void OnclickTrophyRoadForce() { }

    public void OnClickSocialMenu() { }

    public void OnClickProfile() { }

    public void OnClickFreeChest() { }

    public void OnClickFieldBonus() { }

    public void OnClickAdShop() { }
}
