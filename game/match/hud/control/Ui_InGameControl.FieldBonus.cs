/*
 * Shows a bonus on a card that names up to as many plays as it has lines. GetFieldBonus opens the
 * card, writes title and lines, stamps the newest line and sets the time for hiding. The number of
 * bonuses comes from the manager and chooses both the line and the animation. Between calls,
 * firstFieldBonus tells which mission came first, and fieldbonusanimnum tells the delayed
 * addanimation which idle to play.
 */
namespace LateInnings;

// The card of a match's three fine plays, which shows itself whenever one is added.
public partial class Ui_InGameControl
{
    private const float BonusStay = 3, BonusEntry = 0.667f;
    private const string BonusHomerun = "MissionName.Homerun", BonusStrikeOut = "MissionName.Strikeout",
        BonusVictory = "MissionName.Winner";

    /// <summary>In the order of <see cref="FieldBonus"/>, up to the missions.</summary>
    private static readonly string[] fieldBonusText =
    [
        "Back-To-backhomerun", "Longesthomerun", "Inside-the-parkhomerun", "Perfectbunt", "2StolenbaseinArow", "Doublesteal",
        "Uncaughtthirdstrike", "Outfieldassists", "Doubleplay", "Tripleplay", "Fineplaybyinfielder", "Fineplaybyoutfielder",
        "Perfectbuntdefense", "Caughtstealing", "Perfectgame", "Tagupplay", "Pickoff", "Fineplaybyrunner", "Make3RBI",
        "Grandslam", "2Strikeoutinarow", "ToughSave", "Walk-off", "3Hitinarow", "Persistent\u00A0batting", "Hitandrun",
        "Winthegame",
    ];

    public Node FieldBonusObject = null!;
    public Figure fieldBonusAnim = null!;
    public Label FieldBonusText = null!;
    public Label[] FieldBonusName = [];
    public int FieldBonusCompleteCount;

    private FieldBonus firstFieldBonus;
    private int fieldbonusanimnum;

    public Node FieldBonusInfo => FieldBonusObject;

    /// <summary>Does nothing: the card shows and hides itself.</summary>
    public void FieldBonusActive(bool bActive) { }

    public void GetFieldBonus(FieldBonus type)
    {
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendOppFieldbonusInfo();
        if (HomerunCallInfo.IsOn)
            disableHomerunCallInfo(); // its banner stands in the same place
        FieldBonusObject.ShowAnew();
        manager.bFieldBounsShow = true;
        soundmanager.Instance.PlaySound(soundmanager.SoundID.FieldBonus);
        FieldBonusText.Text = Util.GetStringKey_Ingame(BonusKey(type), FieldBonusText, true);
        // The manager's number must already include this bonus: at 1 the name goes to the first
        // line.
        WriteBonusLines(type, manager.fieldBonusAcquiredNum);
        StampBonus(manager.fieldBonusAcquiredNum);
        // The hiding still due from an earlier bonus would cut this card short, so the three
        // seconds start anew.
        CancelCalls(HideFieldBonus);
        After(BonusStay, HideFieldBonus);
    }

    /// <summary>
    /// Goes by its own count and not by the manager's, and plays just the stamp: text, lines and
    /// hiding time stay as they are.
    /// </summary>
    public void PlusFieldBonus() => StampBonus(++FieldBonusCompleteCount);

    /// <summary>
    /// Runs on track 1, above the entry on track 0. For the second stamp the name is
    /// Fieldbonus02_Idle.
    /// </summary>
    public void addanimation() => fieldBonusAnim.State.Queue(1, $"Fieldbonus0{fieldbonusanimnum}_Idle", loops: true);

    /// <summary>
    /// The missions have keys of their own and are sorted out first. For the others the enum starts
    /// at 1 and the array at 0, so the value 1 reads Back-To-backhomerun.
    /// </summary>
    private static string BonusKey(FieldBonus type) => type switch
    {
        FieldBonus.Just_Homerun => BonusHomerun,
        FieldBonus.Just_StrikeOut => BonusStrikeOut,
        FieldBonus.Just_Victory => BonusVictory,
        _ => "FieldBonusName." + fieldBonusText[(int)type - 1],
    };

    /// <summary>Where the bonuses are the three missions, the card names those that are still to come.</summary>
    private void WriteBonusLines(FieldBonus type, int count)
    {
        if (count == 1)
            firstFieldBonus = type;
        // Missions still open are named in the order homerun, strikeout, victory. If the strikeout
        // came first and victory second, firstFieldBonus isn't the homerun, so the homerun is what
        // remains. Other bonuses have nothing ahead.
        string[] ahead = (count, type) switch
        {
            (1, FieldBonus.Just_Victory) => [BonusHomerun, BonusStrikeOut],
            (1, FieldBonus.Just_StrikeOut) => [BonusHomerun, BonusVictory],
            (1, FieldBonus.Just_Homerun) => [BonusStrikeOut, BonusVictory],
            (2, FieldBonus.Just_Homerun or FieldBonus.Just_StrikeOut) => [BonusVictory],
            (2, FieldBonus.Just_Victory) => [firstFieldBonus == FieldBonus.Just_Homerun ? BonusStrikeOut : BonusHomerun],
            _ => [],
        };
        // Starts at the newest line: with a count of 2 the second line gets this bonus and the
        // third the open mission, while the first keeps its text from the call before.
        foreach (var (line, key) in FieldBonusName.Skip(count - 1).Zip(ahead.Prepend(BonusKey(type))))
            line.Text = Util.GetStringKey_Ingame(key, line, false);
        for (var line = 0; line < FieldBonusName.Length; line++)
            FieldBonusName[line].Alpha = line < count ? 1 : 0.45f;
    }

    private void StampBonus(int count)
    {
        // An idle still waiting from the last stamp would otherwise be queued into the new one.
        CancelCalls(addanimation);
        fieldBonusAnim.State.Clear();
        fieldBonusAnim.State.Reset();
        // Keeps the number to animations that match a line: with three lines a count of 0 plays
        // the first and 4 plays the third.
        fieldbonusanimnum = Math.Clamp(count, 1, FieldBonusName.Length);
        fieldBonusAnim.State.Play(0, $"Fieldbonus0{fieldbonusanimnum}");
        // The last stamp, which completes the card, gets no idle after it.
        if (fieldbonusanimnum < FieldBonusName.Length)
            After(BonusEntry, addanimation);
    }

    private void HideFieldBonus() => FieldBonusObject.IsOn = manager.bFieldBounsShow = false;
}
