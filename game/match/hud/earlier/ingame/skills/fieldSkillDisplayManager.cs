/*
 * Runs the effects of the skills in skillList at a given moment of the play and returns how long
 * they take. initInstance hands over the match and its field, initSkill empties the list and
 * setPlayer ties a display to a fielder or runner. effectDisplay then finds the due step of each
 * entry, and Begin starts an Effect routine for each of its effects. Only Pause and Zoom touch the
 * field; WhiteLine just waits, and the other types do nothing more. Without a field, effects end
 * after their wait, though their time is still returned.
 */
using System.Text.Json.Serialization;

namespace baseballplay;

/// <summary>Times the effects of fielders' and runners' skills. A zoom and a pause really act on the play.</summary>
public class fieldSkillDisplayManager : EarlierPart
{
    public TextAsset? schedules;

    private Field? playing;
    /// <summary>
    /// The pauses now running. Destroyed reads it to know whether time has been stopped from here.
    /// </summary>
    private int pauses;

    public enum FieldDisplayStep { Start, Catch, Throwing, CatcherTiming, OutFielderTiming, RunnerTiming }

    public enum FieldFocusPoint { Ball, Fielder, Runner }

    /// <summary>
    /// NoDisplay must stay first: effectDisplay takes a greater value to mean that there is
    /// something to show.
    /// </summary>
    public enum FieldDisplayType
    {
        NoDisplay, UI, Blur, Multiply, Shake, BlackLine, WhiteLine, Slow, Zoom, FielderSpineEffect, RunnerSpineEffect, CutIn,
            Pause,
    }

    public static fieldSkillDisplayManager? Instance_ { get; private set; }

    /// <summary>
    /// Read once, at the first use; with no file, every entry is null.
    /// </summary>
    public Tables Table => field ??= SkillSchedules.Read<Tables>(schedules);

    public List<FieldSkillEffectDisplay?> skillList { get; } = [];

    /// <summary>Does nothing: the match is handed to <see cref="initInstance"/>.</summary>
    public static void InitInstance(BallPlayManager _manager) { }

    /// <summary>Does nothing: <see cref="initSkill"/> empties the list.</summary>
    public static void InitSkill() { }

    /// <summary>Does nothing: <see cref="setPlayer"/> fills the list.</summary>
    public static void AddSkill(CPlayer player, Node fieldPlayer, SkillIndex index) { }

    /// <summary>Does nothing: the list is only emptied as a whole.</summary>
    public static void RemoveSkill(Node fieldPlayer, SkillIndex index) { }

    /// <summary>Always a second, without a look at any table; <see cref="effectDisplay"/> tells the real time.</summary>
    public static float EffectDisplay(FieldDisplayStep displayStep) => 1;

    /// <summary>
    /// The field is taken at this moment, so a match that gets another field must be handed over
    /// again.
    /// </summary>
    public void initInstance(BallPlayManager _manager) => (manager, playing) = (_manager, _manager.field);

    public void initSkill() => skillList.Clear();

    /// <summary>
    /// The display itself is marked and listed, not a copy, so one object can serve only one player
    /// at a time. bFielder decides which component is looked up on the node.
    /// </summary>
    public void setPlayer(FieldSkillEffectDisplay display, bool bFielder, Node player, SkillIndex index)
    {
        (display.skill, display.bFielder) = (index, bFielder);
        if (bFielder)
            display.curFielder = player.Get<Fielder>();
        else
            display.curRunner = player.Get<Runner>();
        skillList.Add(display);
    }

    public float effectDisplay(FieldDisplayStep displayStep)
    {
        var (total, hidesUI) = (0f, false);
        // OfType drops the null entries, which skills missing from the tables leave.
        foreach (var entry in skillList.OfType<FieldSkillEffectDisplay>())
        {
            // Only an entry's first step for this moment counts. If that one is NoDisplay, a later
            // step for the same moment isn't looked at. No match gives null, which fails the
            // pattern.
            if (Array.Find(entry.step, step =>
                step.step == displayStep) is { mainEffect.displayType: > FieldDisplayType.NoDisplay } due)
                (total, hidesUI) = (MathF.Max(total, Begin(entry, due)), hidesUI || due.deleteUI);
        }

        if (hidesUI)
            After(total, setUI);
        return total;
    }

    /// <summary>Does nothing: no skill of a match knows its table.</summary>
    public void addSkill(CPlayer player, Node fieldPlayer, SkillIndex index) { }

    /// <summary>Does nothing, for the same reason.</summary>
    public void removeSkill(Node fieldPlayer, SkillIndex index) { }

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

    /// <summary>A pause doesn't outlive who would end it.</summary>
    protected override void Destroyed()
    {
        // A newer instance that has already taken the place keeps it.
        Instance_ = ReferenceEquals(Instance_, this) ? null : Instance_;
        if (pauses > 0 && playing != null)
            playing.setTimeScale(1, false);
    }

    private float Begin(FieldSkillEffectDisplay entry, fieldEffectStep step)
    {
        Run(Effect(entry, step.mainEffect));
        var (total, waits) = (step.mainEffect.waitTime + step.mainEffect.duration, 0f);
        foreach (var side in step.sideEffect)
        {
            Run(Effect(entry, side));
            total = MathF.Max(total, (waits += side.waitTime) + side.duration);
        }

        return total;
    }

    private IEnumerator<Wait> Effect(FieldSkillEffectDisplay entry, fieldEffectProperty effect)
    {
        if (effect.waitTime > 0)
            yield return Wait.Seconds(effect.waitTime);
        // Asked after the wait, since the player may have gone in the meantime. A fielder must
        // also have left _NOTHING_STATE, while a runner only has to exist.
        var isThere = entry.bFielder
            ? entry.curFielder != null && entry.curFielder.actState != FielderAction._NOTHING_STATE
            : entry.curRunner != null;
        if (!isThere || playing == null)
            yield break;
        // A zoom on a dead ball fits no branch and ends at once, yet its duration stays in the
        // time that effectDisplay returned.
        if (effect.displayType == FieldDisplayType.Pause)
            yield return Run(Pause(playing, effect.duration));
        else if (effect.displayType == FieldDisplayType.Zoom && !playing.ball.bBallDeadState)
            Zoom(playing, entry, effect);
        else if (effect.displayType == FieldDisplayType.WhiteLine)
            yield return Wait.Seconds(effect.duration);
    }

    private IEnumerator<Wait> Pause(Field play, float seconds)
    {
        // Raised before time stops and lowered after it runs again, so the count covers the whole
        // of the stop.
        pauses++;
        play.setTimeScale(0, false);
        yield return Wait.Seconds(seconds);
        play.setTimeScale(1, false);
        pauses--;
    }

    private static void Zoom(Field play, FieldSkillEffectDisplay entry, fieldEffectProperty effect)
    {
        // With the focus on Ball, or on a kind of player this entry doesn't have, the camera's
        // focus is left alone and only the zoom is set.
        if (effect.focusPoint == FieldFocusPoint.Runner && entry.curRunner != null)
            play.ball.setRunnerFocus(entry.curRunner.arrayIndex);
        else if (effect.focusPoint == FieldFocusPoint.Fielder && entry.curFielder != null)
            play.ball.setFielderFocus(entry.curFielder.posIndex);
        play.setZoomTo(effect.setValue, effect.duration);
    }

    /// <summary>
    /// Each field name is a key in the JSON file, and a key without a field here makes the reading
    /// fail.
    /// </summary>
    public class Tables
    {
        public FieldSkillEffectDisplay? Je5_NeaYasu, GyeonJeWang, CheolByeogSubi, TeuggeubSongGu, SoeGeumulSubi, LaserSongGu,
            SubihyeongPosu, JiljuBonneung, JuluSense;
    }

    public class FieldSkillEffectDisplay
    {
        public fieldEffectStep[] step = [];

        public SkillIndex skill { get; set; }

        /// <summary>
        /// A live object of the match, set by setPlayer, so it has no place in the table's JSON.
        /// The same goes for curRunner.
        /// </summary>
        [JsonIgnore]
        public Fielder? curFielder { get; set; }

        [JsonIgnore]
        public Runner? curRunner { get; set; }

        /// <summary>
        /// Tells Effect which of curFielder and curRunner must be there.
        /// </summary>
        public bool bFielder { get; set; }
    }

    public class fieldEffectStep
    {
        public FieldDisplayStep step;
        public bool deleteUI;
        public fieldEffectProperty mainEffect = new();
        public fieldEffectProperty[] sideEffect = [];
    }

    /// <summary>
    /// Used as the table gives them, with no filling in afterwards. A duration left out is 1, but
    /// one written as 0 stays 0.
    /// </summary>
    public class fieldEffectProperty
    {
        public FieldDisplayType displayType;
        public FieldFocusPoint focusPoint;
        public float waitTime, duration = 1, setValue = 1, alpha;
        public string animation = "";
    }
}
