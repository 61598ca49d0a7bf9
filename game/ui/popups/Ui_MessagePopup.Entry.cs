namespace LateInnings;

public partial class Ui_MessagePopup
{
    public static bool Cauction(string title, string message, Action? yes = null) => false;

    public static bool Notify(string title, string message, Action? yes = null) => false;

    public static bool NotifyIncludeByKey(string title, string message, Action? yes = null) => false;

    public static bool NotifyIncludeByString(string title, string message, Action? yes = null) => false;

    public static bool NotifyNoCloseByKey(string title, string message, Action? yes = null) => false;

    public static bool NotifyNoCloseByString(string title, string message, Action? yes = null) => false;

    public static bool NotifyByKey(string title, string message, Action? yes = null) => false;

    public static bool NotifyByString(string title, string message, Action? yes = null) => false;

    public static bool Block(string title, string message, string button, Action? yes) => false;

    public static bool QuestionByKey(string title, string message, Action? yes, Action? no) => false;

    public static bool QuestionByString(string title, string message, Action? yes, Action? no) => false;
}
