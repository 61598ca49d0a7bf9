using System.Security.Cryptography;

namespace LateInnings;

/// <summary>The server opens a match, and hears from inside that it has begun.</summary>
public partial class NetworkManager
{
    private const string StartError = "battle start error : ";
    private const int LastEasyStadium = 3, ManyBattles = 100;

    /// <summary>The room is named when the request goes out: a bot's name may still be on its way when it is queued.</summary>
    public void REQ_BattleStart(int StadiumIndex, int StadiumGroup)
    {
        BattleStadiumIndex = StadiumIndex;
        QueueForSearch(RES_BattleStart, Ask, StartError, StadiumIndex);

        void Ask(Action<string> answered, Action<long, string> failed) => DVRNNetworkServices.BattleStart(
            new BattleStartRequest
            {
                stadiumDataId = StadiumIndex,
                stadiumGroup = StadiumGroup,
                roomName = PhotonMatchManager.ReadRoomNumber(MainManager.Photon.CurrentRoomName),
            },
            text => answered(OpenProtected(text)),
            failed);
    }

    public void RES_BattleStart(object[] parameter)
    {
        if (FindAsker(parameter) is not { } search)
            return;
        if (Read<StartBattleResult>(parameter) is not { user: not null, battlePlayer: not null, battleOpponent: not null } battle)
        {
            search.RetryPhotonConnect(StartError);
            return;
        }

        GameConfig.TooltipConditionValue = (int)parameter[2];
        TakeMatchSettings(battle);
        MainManager.MyInfo.SetMyInfo(battle.user);
        (isInGamePlaying, BattleStarted) = (true, false);
        search.MatchingComplete(battle);
        MainManager.SendEvent(GameDefine.eEvent.CurrencyUpdate);
        RememberOpenStadium();
        var levels = TeamValues.OwnTeam().Sum(static card => card.Level);
        MainManager.Platform.FirebaseLogEventParameter("Level_Sum_01", ["LevelSUM"], [$"{levels}"]);
    }

    /// <summary>Goes out beside the queue. The match asks again as long as there is no answer.</summary>
    public void REQ_BattleStartInGame()
    {
        BattleStarted = false;
        DVRNNetworkServices.BattleStartInGame(
            new BattleStartInGameRequest(),
            text => RES_BattleStartInGame([text]),
            static (status, text) => Log.Warn($"The match was not confirmed: {status} {text}"));
    }

    public void RES_BattleStartInGame(object[] parameter) =>
        BattleStarted = Read<BattleStartInGameResponse>(parameter) is { success: true };

    /// <summary>The text in an answer that is protected with the token read backwards; empty when it can't be opened.</summary>
    private static string OpenProtected(string text)
    {
        try
        {
            var phrase = new string([.. MainManager.MyInfo.MyToken.Reverse()]);
            return Read<EncryptedResponse>([text])?.P?.ToString() is { } cipher ? CipherHelper.AESDecrypt128(cipher, phrase) : "";
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            Log.Warn($"A protected answer can't be opened: {error.Message}");
            return "";
        }
    }

    private static void TakeMatchSettings(StartBattleResult battle)
    {
        Mode.pveNumber = battle.pvEMatchingRule?.Idx.ToString() ?? "NULL";
        GameConfig.PvE_MatchingNumber = battle.pvEMatchingRule?.Idx ?? -1;
        pvpmanager.Instance.SetInGameBalance(battle.statusValueData);
        Mode.totalBattlecount = battle.TotalBattlecount;
        Mode.bHomeTeam = battle.IsHomeTeam;
        Mode.bSettingBotDeck = battle.IsSettingBotDeck;
        Mode.stadiumBattleCount = battle.StadiumIdForSurvival > LastEasyStadium ? ManyBattles : 0;
        Mode.HeroJUKAKIndex = battle.HeroJujakCardIdx;
    }

    /// <summary>By this the home page sees afterwards whether the match has unlocked arena or ranking.</summary>
    private static void RememberOpenStadium()
    {
        var stadium = MainManager.MyInfo.GetMyFinalOpenStadium();
        App.Memory.WriteInt(App.Memory.Keys.ArenaStadium, stadium);
        App.Memory.WriteInt(App.Memory.Keys.RankingStadium, stadium);
        App.Memory.Flush();
    }
}
