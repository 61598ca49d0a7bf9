/*
 * Works out how long the play must wait for the skill effects due at a given step. Outside code
 * fills pSkillList and bSkillList; effectDisplay picks the steps that fit the moment and whose
 * turn it is, and Begin starts a timer for each effect and returns when the last one ends. The
 * static methods pass the call to Instance_, and without one EffectDisplay returns 0. The manager
 * must have been handed over by InitInstance before a step limited to one side's batting is
 * tested.
 */
namespace baseballplay;

/// <summary>
/// Times the effects of pitchers' and batters' skills, and tells how long to wait for them. None of them is drawn.
/// </summary>
public class SkillEffectDisplayManager : EarlierPart
{
    public TextAsset? schedules;
    public bool bVsType;

    /// <summary>
    /// Always stands first, so a step whose table leaves out play is not restricted.
    /// </summary>
    public enum PlayRestriction { Always, MyBatting, CpuBatting }

    public enum DisplayType
    {
        NoDisplay, UI, Blur, Multiply, Additive, Shake, BlackLine, WhiteLine, Slow, ColorTint, Zoom, PitcherSpineEffect,
        BatterSpineEffect, BatAuraEffect, CutIn, PitcherAnim, BatterAnim, Pause,
    }

    public enum DisplayStep { Start, Pitch, Release, Swing, Batting, Field }

    public enum PlayType { Set, Move, PingPong }

    public enum FocusType { MyCharacter, BattingViewNofocus, FieldViewNofocus }

    public static SkillEffectDisplayManager? Instance_ { get; private set; }

    /// <summary>
    /// Read at the first use and kept. Without a file the result is a Tables whose entries are all
    /// null.
    /// </summary>
    public Tables Table => field ??= SkillSchedules.Read<Tables>(schedules);

    /// <summary>
    /// Entries may be null, as a skill missing from the tables is; effectDisplay passes over them.
    /// </summary>
    public List<SkillEffectDisplay?> pSkillList { get; } = [];

    public List<SkillEffectDisplay?> bSkillList { get; } = [];

    public static void InitInstance(BallPlayManager _manager) => Instance_?.manager = _manager;

    public static void InitSkill()
    {
        Instance_?.pSkillList.Clear();
        Instance_?.bSkillList.Clear();
    }

    /// <summary>Does nothing: no skill of a match knows its table, so the lists are filled from outside.</summary>
    public static void AddSkill(CSkill skill) { }

    public static float EffectDisplay(DisplayStep displayStep, bool bPitcher, bool bVs) =>
        Instance_?.effectDisplay(displayStep, bPitcher, bVs) ?? 0;

    /// <summary>
    /// Destroys the whole node of the current instance, and does nothing when there is none.
    /// </summary>
    public static new void Destroy() => Instance_?.Node.Destroy();

    public string getName(bool bPitcher) => (bPitcher ? pitcher.pPitcher : batter.pBatter).m_strName;

    public float effectDisplay(DisplayStep displayStep, bool bPitcher, bool bVs)
    {
        // Timers of the step before are dropped, so one step's effects don't run on into the next.
        StopRoutines();
        bVsType = bVs;
        // Made into a list because it is gone through twice, for the times and for deleteUI.
        var due = (bPitcher ? pSkillList : bSkillList).SelectMany(static entry => entry?.step ?? [])
            .Where(step => step.step == displayStep && step.mainEffect.displayType != DisplayType.NoDisplay && Allows(step.play))
            .ToList();
        // Max draws each step through Begin once, which is what starts the effects. With no step
        // due, DefaultIfEmpty supplies a single 0, where Max alone would throw.
        var total = due.Select(Begin).DefaultIfEmpty().Max();
        if (due.Exists(static step => step.deleteUI))
            After(total, setUI);
        return total;
    }

    /// <summary>Does nothing: no effect hides a panel that would have to come back.</summary>
    public void setUI() { }

    /// <summary>Does nothing: the tables are written by hand.</summary>
    public void saveData() { }

    /// <summary>Does nothing: they are read when first asked for.</summary>
    public void loadData() { }

    protected override void Created()
    {
        Instance_ = this;
        Node.KeepOverScenes();
    }

    /// <summary>
    /// Only the current holder clears the reference; an older instance that dies later leaves its
    /// successor in place.
    /// </summary>
    protected override void Destroyed() => Instance_ = ReferenceEquals(Instance_, this) ? null : Instance_;

    private static IEnumerator<Wait> Effect(float wait)
    {
        if (wait > 0)
            yield return Wait.Seconds(wait);
    }

    /// <summary>
    /// MyBatting needs bMyTurn to be true and CpuBatting needs it false.
    /// </summary>
    private bool Allows(PlayRestriction play) =>
        play == PlayRestriction.Always || manager.bMyTurn == (play == PlayRestriction.MyBatting);

    /// <summary>Each side effect waits from the start of the one before. Tells when the last has ended.</summary>
    private float Begin(effectStep step)
    {
        // This writes into the table's own objects. A second run changes nothing, since values
        // already filled are kept.
        step.mainEffect.FillDefaults();
        Run(Effect(0));
        // The main effect starts at once. With a duration of 1, and side effects that wait 0.5 and
        // last 1, then wait 0.5 and last 2, the ends are 1, 1.5 and 3, so the result is 3.
        var (total, wait) = (step.mainEffect.duration, 0f);
        foreach (var side in step.sideEffect)
        {
            side.FillDefaults();
            Run(Effect(wait += side.waitTime));
            total = MathF.Max(total, wait + side.duration);
        }

        return total;
    }

    /// <summary>
    /// The field names are the keys of the JSON file. The reader refuses unknown keys, so renaming
    /// a field here makes a file with the old name fail to load.
    /// </summary>
    public class Tables
    {
        public SkillEffectDisplay? sun_du_ta_ja, chu_gyeog_bon_neung, bul_kkot_tu_hon, kang_sim_jang, hoe_sim_il_gyeog, mea_hog,
            too_soo_wi_ab, chrisma, mae_noon, ta_ja_ei_ab, gang_seup_ta_gu, chance_man, bunt_sin, tteun_geum_po;
    }

    public class SkillEffectDisplay
    {
        public SkillIndex skill;
        public int ID;
        public effectStep[] step = [];
    }

    public class effectStep
    {
        public DisplayStep step;
        public PlayRestriction play;
        public bool deleteUI;
        public effectProperty mainEffect = new();
        public effectProperty[] sideEffect = [];
    }

    public class animVector
    {
        public float posX, posY, scaleX, scaleY;
    }

    public class effectProperty
    {
        public DisplayType displayType;
        public PlayType playType;
        public FocusType focustType;
        public float waitTime, duration = 1, setValue = 1, startValue, alpha;
        public string animation = "";
        public animVector vector = new();

        /// <summary>
        /// Zero counts as not given for alpha and scale, so a table can't ask for either to be 0.
        /// </summary>
        public void FillDefaults()
        {
            (alpha, vector.scaleX, vector.scaleY) = (OrOne(alpha), OrOne(vector.scaleX), OrOne(vector.scaleY));
            duration = duration > 0 ? duration : 1;
            // Comes into play only when the table gives zero or less, since the field starts at 1.
            // Shake then gets 10, while a type such as Zoom keeps what was written.
            setValue = setValue > 0 ? setValue : displayType switch
            {
                DisplayType.Shake => 10,
                DisplayType.Blur or DisplayType.Slow or DisplayType.PitcherSpineEffect or DisplayType.BatterSpineEffect or
                    DisplayType.CutIn or DisplayType.PitcherAnim or DisplayType.BatterAnim => 1,
                _ => setValue,
            };

            static float OrOne(float value) => value == 0 ? 1 : value;
        }
    }
}
