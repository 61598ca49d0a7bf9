using System.Numerics;

namespace LateInnings;

/// <summary>A speech box that points at something: from above, or from below when there is no room.</summary>
public class Ui_TalkBox : UIItem
{
    private const float CenteredWidth = 600;
    /// <summary>How far a box reaches beyond its arrow, and how near it comes to the screen's edges.</summary>
    private const float Overhang = 100;
    private const float FarthestSide = 360;
    private const float FarthestEdge = 300;

    public Node TalkboxOriginalObj = null!;
    public Node TalkBoxRectTrs = null!;
    public Node TalkboxArrowRectTrs = null!;
    public Label TalkboxDesc = null!;
    public Node TalkboxReverseObj = null!;
    public Node TalkBoxReverseRectTrs = null!;
    public Node TalkboxReverseArrowRectTrs = null!;
    public Label TalkboxReverseDesc = null!;

    /// <summary>A tap anywhere takes the box away, and so does the wheel, which may move what the box points at.</summary>
    public bool closesOnTap = true;

    private Node? TargetRectTrs;
    /// <summary>A finger came down since the box was opened, and not to finish the double click that opened it.</summary>
    private bool isTouched;
    private double openedAt;

    /// <summary>The side to which a box reaches from what it points at.</summary>
    public enum TalkBoxPivot { Left, Center, Right, MAX }

    public void OpenTalkbox(Node? target, string key, TalkBoxPivot pivot)
    {
        PointDown(target, pivot);
        SetTalkboxText(key);
    }

    public void OpenTalkboxNoneId(Node? target, string text, TalkBoxPivot pivot)
    {
        PointDown(target, pivot);
        SetTalkBoxTextParkFactor(text);
    }

    public void OpenReverseTalkbox(Node? target, string key, TalkBoxPivot pivot)
    {
        PointUp(target, pivot);
        SetReverseTalkboxText(key);
    }

    public void OpenReverseTalkboxNoneId(Node? target, string text, TalkBoxPivot pivot)
    {
        PointUp(target, pivot);
        SetReverseTalkBoxTextParkFactor(text);
    }

    public void OnClickCloseTouch() => Node.IsOn = false;

    public override void Update()
    {
        base.Update();
        if (!closesOnTap)
            return;
        var input = TouchInput.Current;
        isTouched |= input.IsMousePressed && Clock.Real - openedAt > Pointers.DoubleClickTime;
        if ((isTouched && input.IsMouseReleased) || input.WheelTurn != default)
            OnClickCloseTouch();
    }

    public void SetTalkboxPosition(TalkBoxPivot pivot)
    {
        if (TargetRectTrs == null)
            return;
        TalkboxArrowRectTrs.Position = new Vector3(TargetRectTrs.Position.X, TargetRectTrs.maxY(), 0);
        var arrow = TalkboxArrowRectTrs.LocalPosition;
        var top = arrow.Y + (TalkboxArrowRectTrs.Box.Height / 2);
        TalkBoxRectTrs.LocalPosition = pivot switch
        {
            TalkBoxPivot.Left => new Vector3(Math.Max(arrow.X - Overhang, -FarthestSide), top, 0),
            TalkBoxPivot.Right => new Vector3(Math.Min(arrow.X + Overhang, FarthestSide), top, 0),
            _ => new Vector3(arrow.X, top, 0),
        };
    }

    public void SetTalkboxPivot(TalkBoxPivot pivot) => TalkBoxRectTrs.Box.Pivot = pivot switch
    {
        TalkBoxPivot.Left => new Vector2(0, 0),
        TalkBoxPivot.Right => new Vector2(1, 0),
        _ => new Vector2(0.5f, 0),
    };

    public void SetTalkboxText(string key) => SetText(TalkBoxRectTrs, TalkboxDesc, TextOf(key, TalkboxDesc), KeepOnScreen);

    public void SetTalkBoxTextParkFactor(string text)
    {
        MainManager.Localization.SetFont(TalkboxDesc);
        SetText(TalkBoxRectTrs, TalkboxDesc, text, KeepInside);
    }

    public void SetReverseTalkboxPosition(TalkBoxPivot pivot)
    {
        if (TargetRectTrs == null)
            return;

        // This arrow is the other one turned round, and so are its edges.
        var arrow = TalkboxReverseArrowRectTrs;
        arrow.Position = new Vector3(TargetRectTrs.Position.X, TargetRectTrs.minY(), 0);
        var x = pivot switch
        {
            TalkBoxPivot.Left => arrow.minX(),
            TalkBoxPivot.Right => arrow.maxX(),
            _ => arrow.Position.X,
        };
        TalkBoxReverseRectTrs.Position = new Vector3(x, arrow.maxY(), 0);
    }

    public void SetReverseTalkboxPivot(TalkBoxPivot pivot) => TalkBoxReverseRectTrs.Box.Pivot = pivot switch
    {
        TalkBoxPivot.Left => new Vector2(1, 1),
        TalkBoxPivot.Right => new Vector2(0, 1),
        _ => new Vector2(0.5f, 1),
    };

    public void SetReverseTalkboxText(string key) =>
        SetText(TalkBoxReverseRectTrs, TalkboxReverseDesc, TextOf(key, TalkboxReverseDesc), KeepOnScreen);

    public void SetReverseTalkBoxTextParkFactor(string text)
    {
        MainManager.Localization.SetFont(TalkboxReverseDesc);
        SetText(TalkBoxReverseRectTrs, TalkboxReverseDesc, text, KeepInside);
    }

    private static string TextOf(string key, Label label) => MainManager.Localization.GetUILocalizedValue(key, label);

    /// <summary>Lets a box grow with its text, then puts it where it fits.</summary>
    private static void SetText(Node box, Label label, string text, Action<Node> place)
    {
        label.Text = text;
        box.ArrangeNow();
        place(box);
    }

    /// <summary>A wide box stands in the middle, any other where it was put, unless it would leave the screen there.</summary>
    private static void KeepOnScreen(Node box)
    {
        var width = box.Box.Width;
        if (width >= CenteredWidth)
        {
            box.Box.Pivot = box.Box.Pivot with { X = 0.5f };
            box.LocalPosition = box.LocalPosition with { X = 0 };
            return;
        }
        var left = box.Box.Pivot.X * width;
        var x = Math.Clamp(box.LocalPosition.X, left - FarthestSide, FarthestSide + left - width);
        box.LocalPosition = box.LocalPosition with { X = x };
    }

    private static void KeepInside(Node box)
    {
        box.Box.Pivot = box.Box.Pivot with { X = 0.5f };
        var (x, half) = (box.LocalPosition.X, box.Box.Width / 2);
        if (x - half < -FarthestEdge)
            x = half - FarthestEdge;
        else if (x + half > FarthestEdge)
            x = FarthestEdge - half;
        box.LocalPosition = box.LocalPosition with { X = x };
    }

    private void PointDown(Node? target, TalkBoxPivot pivot)
    {
        Show(target, reverse: false);
        SetTalkboxPosition(pivot);
        SetTalkboxPivot(pivot);
    }

    private void PointUp(Node? target, TalkBoxPivot pivot)
    {
        Show(target, reverse: true);
        SetReverseTalkboxPosition(pivot);
        SetReverseTalkboxPivot(pivot);
    }

    /// <summary>A second tap on what the box points at only takes it away.</summary>
    private void Show(Node? target, bool reverse)
    {
        var isTappedAgain = isTouched && Node.IsOn && TargetRectTrs == target;
        (TargetRectTrs, isTouched, openedAt) = (target, false, Clock.Real);
        Node.IsOn = !isTappedAgain;
        TalkboxOriginalObj.IsOn = !reverse;
        TalkboxReverseObj.IsOn = reverse;
    }
}
