/*
 * Shows the player what to touch: a finger, a circle with its ring, a talk box and an unseen
 * cover. PointAt and Explain just record a name and what to show; MovePointer then finds the node
 * of that name and lays everything over it, one step of the clock at a time. Because it searches
 * again while the target is missing or inactive, a step may name something that doesn't exist yet.
 * SetTalkBox picks the words by the target's name and by how far the player has come.
 */
using System.Numerics;
using static LateInnings.Ui_TalkBox;

namespace LateInnings;

// Finger, circle and words. They follow their target, which may still be on its way in.
public partial class Ui_StartGuide
{
    private const float GlideTime = 0.25f, CircleMargin = 200, RingInset = 80, NearEnd = 220, NearSide = 150, SidewaysAngle = 70;

    public Node fingerTrs = null!, FingerObj = null!, CircleRect = null!, ring = null!;

    /// <summary>Lies unseen over the target, so that it doesn't take the tap as well.</summary>
    public Node Cover = null!;
    public Ui_TalkBox talkBox = null!;

    private string pointedName = "";
    /// <summary>
    /// Null while the name hasn't been found, although pointedName is already set.
    /// </summary>
    private Node? pointed;
    private bool showsFinger, showsCircle, talks;
    /// <summary>
    /// StartPosition is where the finger was when the target was found; talkedAt is the target's
    /// middle at the last step.
    /// </summary>
    private Vector3 StartPosition, talkedAt;
    private float PointerMoverCalcTime;

    public IEnumerator<Wait> SetPointerMovePosition(string objectName)
    {
        yield return Wait.EndOfStep;
        PointAt(objectName);
    }

    public IEnumerator<Wait> SetTalkBox(string name)
    {
        // Waits out the step, so that a target made during it can be found; one that is still
        // missing is passed over.
        yield return Wait.EndOfStep;
        if (Find(name) is { } target)
            SetTalkBox(target);
    }

    /// <summary>
    /// Holds while nothing is pointed at. Once a target is found, the finger glides to it from
    /// here.
    /// </summary>
    public void SetPlayButtonPosition() => FingerObj.Position = Home?.GetGamePlayButtonWorldPosotion() ?? FingerObj.Position;

    public void SetCircleSize(Node target) => LayOver(CircleRect, target, CircleMargin);

    public void SetTalkBox(Node target)
    {
        var hasUpgraded = Switches.Has(Switches.LevelledUp);
        // The last case is for the deck's cards, whose names aren't fixed; there the switch alone
        // tells the upgrade lesson from the change lesson.
        var (key, pivot) = target.Name switch
        {
            "PlayButton" => (Switches.Has(Switches.Won) || hasUpgraded ? "Tutorial_EnterNextGame2" : "Tutorial_TouchPlayButton",
                TalkBoxPivot.Center),
            "Deck_Normal" => (hasUpgraded ? "Tutorial_CardChange1" : "Tutorial_DeckEnter", TalkBoxPivot.Left),
            "Slot1_Bg" => (TutorialBagOpenWait ? "Tutorial_WaitForBag" : "Tutorial_TouchTutorialBag", TalkBoxPivot.Left),
            "InfoBtn_Image" => ("Tutorial_CardUpgrade2", TalkBoxPivot.Right),
            "UseBtn_Image" => ("Tutorial_CardChange3", TalkBoxPivot.Left),
            "ExitButton" => ("Tutorial_ClosePopup", TalkBoxPivot.Left),
            "CirclePosition" => ("Tutorial_CardChange4", TalkBoxPivot.Center),
            _ => hasUpgraded ? ("Tutorial_CardChange2", TalkBoxPivot.Left) : ("Tutorial_CardUpgrade1", TalkBoxPivot.Right),
        };
        // A few targets have a separate place for the box; if there is none, or it isn't found,
        // the box goes to the target itself.
        var anchor = target.Name switch
        {
            "PlayButton" => Find("TutorialTalkboxCenterPos"),
            "CirclePosition" => Find("TutorialUseTalkboxPosition"),
            _ => null,
        };
        if (target.Name == "ExitButton")
            talkBox.OpenReverseTalkbox(target, key, pivot);
        else
            talkBox.OpenTalkbox(anchor ?? target, key, pivot);
    }

    private static Vector3 MiddleOf(Node node) => node.ToWorldPoint(new Vector3(node.Box.LocalMin + (node.Box.Size / 2), 0));

    private void LayOver(Node frame, Node target, float margin)
    {
        frame.Position = MiddleOf(target);
        // Turns the target's size into the guide's own units. A target 100 wide at twice the
        // guide's scale, with margin 200, gives 400. The scale of X serves both directions.
        frame.Box.Size = (target.Box.Size * target.WorldScale.X / Node.WorldScale.X) + new Vector2(margin);
    }

    private Node? Find(string name) =>
        name == "" ? null : name == DeckItemPrefabName ? FindDeckItem(name) : World.Current.Find(name);

    /// <summary>An item of the team and one of the collection may be called alike.</summary>
    private Node? FindDeckItem(string name) =>
        World.Current.FindAll<UI_DeckItem>().Select(static item => item.Node).FirstOrDefault(item =>
            item.Name == name && (item.FindAbove<CardCollection>() != null) == (FlowIndex >= ChangeStart));

    private bool IsAt(string name, Vector2 pixel) => Find(name) is { } node && node.Box.Contains(node.PixelToLocal(pixel));

    /// <summary>An empty name points at nothing.</summary>
    private void PointAt(string name, bool withFinger = true, bool withCircle = true)
    {
        // A new name drops the old node, which makes MovePointer search and begin a new glide. The
        // same name keeps both, so repeating it doesn't jerk the finger.
        if (name != pointedName)
            (pointedName, pointed) = (name, null);
        (showsFinger, showsCircle, talks, talkBox.Node.IsOn) = (withFinger, withCircle, false, false);
    }

    private void Explain(string name)
    {
        PointAt(name);
        // Must follow PointAt, which switches the words off.
        talks = true;
    }

    private void MovePointer()
    {
        // A target that was switched off is looked for again, and the glide restarts from where
        // the finger is now.
        if (pointed is not { IsActive: true })
            (pointed, StartPosition, PointerMoverCalcTime) = (Find(pointedName), FingerObj.Position, 0);

        // What fills the screen says where on it the finger belongs, and when.
        var spot = pointed?.Child("FingerSpot") ?? pointed;
        FingerObj.IsOn = showsFinger && spot is { IsOn: true };
        CircleRect.IsOn = pointed != null && showsCircle;
        // The cover lies just over what the current step waits for; a mere hint elsewhere leaves
        // its target open to touch.
        Cover.IsOn = pointed != null && pointedName == Awaited;
        // talks stays as it was, so the words come once the target appears.
        if (pointed == null)
        {
            talkBox.Node.IsOn = false;
            return;
        }

        var middle = MiddleOf(spot!);
        // Steps of 0.05 seconds add 0.2 each, so the finger arrives after five and from then on
        // stays on the target.
        PointerMoverCalcTime = Math.Min(1, PointerMoverCalcTime + (Clock.Step / GlideTime));
        FingerObj.Position = Vector3.Lerp(StartPosition, middle, PointerMoverCalcTime);
        TurnFinger(Phone.ToPixel(middle));
        SetCircleSize(pointed);
        KeepRingOnScreen();
        LayOver(Cover, pointed, 0);
        // Opened again while the target moves, so that the box keeps up with it.
        if (talks && (!talkBox.Node.IsOn || middle != talkedAt))
            SetTalkBox(pointed);
        talkedAt = middle;
    }

    /// <summary>Around what lies at the screen's edge the ring is narrower, so that its line closes there too.</summary>
    private void KeepRingOnScreen()
    {
        var middle = Phone.ToPixel(CircleRect.Position);
        // The distance to the nearer edge in each direction, plus the inset. A circle 60 pixels
        // from the left edge has 140 there, so the ring is at most 280 pixels wide.
        var room = Vector2.Min(middle, new Vector2(Phone.Width, Phone.Height) - middle) + new Vector2(RingInset);
        ring.Box.Size = Vector2.Min(CircleRect.Box.Size, 2 * room / (Node.WorldScale.X * Phone.PixelsPerUnit));
    }

    /// <summary>The hand comes from where the screen has room for it.</summary>
    private void TurnFinger(Vector2 pixel)
    {
        // On a screen 1080 wide the hand is mirrored beyond 930.
        var side = pixel.X > Phone.Width - NearSide ? -1 : 1;
        FingerObj.LocalScale = new Vector3(side, 1, 1);
        fingerTrs.LocalAngles = new Vector3(0, 0, Math.Min(pixel.Y, Phone.Height - pixel.Y) < NearEnd ? SidewaysAngle : 0);
    }
}
