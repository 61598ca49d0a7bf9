namespace LateInnings;

/// <summary>A speech box that points at something.</summary>
public class Ui_TalkBox : UIItem
{
    public enum TalkBoxPivot { Left, Center, Right, MAX }

    public void OpenTalkbox(Node? target, string key, TalkBoxPivot pivot) { }

    public void OpenReverseTalkbox(Node? target, string key, TalkBoxPivot pivot) { }

    public void OpenTalkboxNoneId(Node? target, string text, TalkBoxPivot pivot) { }

    public void OpenReverseTalkboxNoneId(Node? target, string text, TalkBoxPivot pivot) { }

    public void OnClickCloseTouch() { }
}
