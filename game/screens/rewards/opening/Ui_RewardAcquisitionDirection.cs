using System.Numerics;
using Kind = LateInnings.GameDefine.eRewardDirection;

namespace LateInnings;

/// <summary>
/// Coins, gems, trophies and points fly to their counters, one kind after another. Until then the counters hold them back.
/// </summary>
public class Ui_RewardAcquisitionDirection : UIWindow
{
    private const float PointGap = 0.18f;
    /// <summary>After a match the lobby needs a moment to appear.</summary>
    private const float LobbyDelay = 1.5f;
    private const float LongestFlight = 10;

    /// <summary>Where coins come from that don't fly out of the middle.</summary>
    private static Vector3? coinSource;

    public List<Ui_RewardDirectionItem> directionItems = [];
    public float itembatchDelayTime = 0.05f;

    private int list_index;
    private bool playing;

    private static UI_LobbyWindow? Lobby => MainManager.UI.GetUIWindow<UI_LobbyWindow>();

    /// <summary>Lets coins that the player has just got fly to the top bar, which holds them back until they arrive.</summary>
    /// <param name="coins">How many there are.</param>
    /// <param name="kind">What brought them.</param>
    /// <param name="source">They come out of this; otherwise out of the middle of the screen.</param>
    public static void FlyCoins(long coins, Kind kind = Kind.ShopCoin, Node? source = null)
    {
        GameConfig.CoinDirectionPlusValue = coins;
        coinSource = source?.Position;
        Launch(kind, GameDefine.eEvent.CoinWealthUpdate);
    }

    public static void FlyGems(int gems, Kind kind = Kind.ShopGem)
    {
        GameConfig.GemDirectionPlusValue = gems;
        Launch(kind, GameDefine.eEvent.GemWealthUpdate);
    }

    /// <summary>Lets all that waits fly, over whatever is open: it closes nothing. False when there is no layout for it.</summary>
    public static bool Play() => MainManager.UI.OpenWIndowNotLastClose<Ui_RewardAcquisitionDirection>() != null;

    /// <summary>Nothing of what waits will fly: the counters show it at once.</summary>
    public static void DropQueue()
    {
        var hadPoints = GameConfig.FieldBonusPlusValue > 0;
        Forget();
        MainManager.SendEvent(GameDefine.eEvent.CurrencyUpdate);
        if (hadPoints && GameConfig.FieldBonusPlusValue == 0)
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FieldBonusUpdate);
    }

    /// <summary>The counters leave: what is still on its way to them, or waits for that, has arrived.</summary>
    public static void Finish()
    {
        DropQueue();
        MainManager.UI.ViewUIWindow<Ui_RewardAcquisitionDirection>(false);
    }

    public override void OpenWindow()
    {
        // It only passes by: the back key and the next window mean the screen below.
        MainManager.UI.DeleteStackElement(this);
        if (playing)
            return;
        playing = true;
        base.OpenWindow();
        Node.MoveToFront();
        Run(StartDirection());
    }

    /// <summary>What flies can't be stopped.</summary>
    public override void CloseWindow()
    {
        if (!playing)
            base.CloseWindow();
    }

    protected override void SwitchedOff()
    {
        if (playing)
            Forget();
        playing = false;

        // An icon that was still on its way would never land, and hold up every later flight.
        directionItems.ForEach(static item => item.Node.IsOn = false);
    }

    private static void Launch(Kind kind, GameDefine.eEvent changed)
    {
        GameConfig.AddRewardDirectionOrder(kind);
        Play();
        MainManager.SendEvent(changed);
    }

    /// <summary>Keeps only what the road or the pass is about to fly by itself.</summary>
    private static void Forget()
    {
        GameConfig.RewardDirectionListClear();
        Release(Kind.Coin);
        Release(Kind.Gem);
        if (!ClientCheckValues.Instance.ViewForcedTrophyRoad)
            Release(Kind.Trophy);
        if (!ClientCheckValues.Instance.ViewForcedSeasonPass)
            Release(Kind.Fieldbonus);
    }

    private static void Release(Kind icon)
    {
        if (icon == Kind.Coin)
            (GameConfig.CoinDirectionPlusValue, coinSource) = (0, null);
        else if (icon == Kind.Gem)
            GameConfig.GemDirectionPlusValue = 0;
        else if (icon == Kind.Trophy)
            GameConfig.TrophyDirectionPlusValue = 0;
        else
            GameConfig.FieldBonusPlusValue = 0;
    }

    private static Kind IconOf(Kind kind) => kind switch
    {
        Kind.ShopCoin or Kind.LeftAdsCoin => Kind.Coin,
        Kind.ShopGem or Kind.LeftAdsGem => Kind.Gem,
        Kind.TrophyRoadTrophy => Kind.Trophy,
        Kind.SeasonPassFieldBonus => Kind.Fieldbonus,
        _ => kind,
    };

    private static string SoundOf(Kind kind) => IconOf(kind) switch
    {
        Kind.Fieldbonus => "FieldBonus Absorb Sound",
        Kind.Trophy => "Trophy Absorb Sound",
        Kind.Gem when kind != Kind.Gem => "Trophy Absorb Sound",
        _ => "Coins Absorb Sound",
    };

    private static Vector3? FindTarget(Kind kind) => kind switch
    {
        Kind.TrophyRoadTrophy => MainManager.UI.GetUIWindow<Ui_TrophyRoad>()?.GetTrophyTextWorldPosition(),
        Kind.SeasonPassFieldBonus => MainManager.UI.GetUIWindow<Ui_FieldBonus>()?.GetFieldBonusSliderWorldPosition(),
        Kind.Fieldbonus => Lobby?.GetFieldbonusWorldPosition(),
        Kind.Trophy => Lobby?.GetToMyWealthBarTrophyWorldPosition(),
        _ => IconOf(kind) == Kind.Coin ? Lobby?.GetTopMyWealthBarCoinWorldPosition() : Lobby?.GetTopMyWealthBarGemWorldPosition(),
    };

    /// <summary>Kinds that are queued meanwhile fly in the same run.</summary>
    private IEnumerator<Wait> StartDirection()
    {
        for (list_index = 0; list_index < GameConfig.RewardDirectionCount(); list_index++)
        {
            var kind = GameConfig.GetRewardDirectionEnum(list_index);
            yield return Run(Fly(kind));
            var later = GameConfig.RewardDirectionList.Skip(list_index + 1);
            if (IconOf(kind) != Kind.Fieldbonus || later.All(static next => IconOf(next) != Kind.Fieldbonus))
                Release(IconOf(kind));
        }

        playing = false;
        CloseWindow();
        DropQueue();
    }

    private IEnumerator<Wait> Fly(Kind kind)
    {
        var isPoint = IconOf(kind) == Kind.Fieldbonus;
        var count = isPoint ? GameConfig.FieldBonusPlusValue : directionItems.Count;
        if (count <= 0 || FindTarget(kind) == null)
            yield break;
        yield return Wait.Seconds(itembatchDelayTime + (kind == Kind.Coin ? LobbyDelay : 0));
        if (FindTarget(kind) is not { } target)
            yield break;
        // What a match brought comes out of the play button.
        var start = (kind == IconOf(kind) ? Lobby?.GetLobbyGamePlayButtonWorldPosition() : null)
            ?? (IconOf(kind) == Kind.Coin ? coinSource : null) ?? Node.Position;
        MainManager.Sound.PlayOneShotSound(SoundOf(kind));
        for (var i = 0; i < count; i++)
        {
            var item = directionItems[i % directionItems.Count];
            yield return Wait.Seconds(isPoint && i > 0 ? PointGap : itembatchDelayTime);
            if (item.Node.IsOn)
                yield return Wait.Until(() => !item.Node.IsOn, LongestFlight);
            if (isPoint)
                item.SetFieldBonusItem(start, target, i, count);
            else
                item.SetRewardItem(IconOf(kind), start, target);
        }

        yield return Wait.Until(() => !directionItems.Exists(static item => item.Node.IsOn), LongestFlight);
    }
}
