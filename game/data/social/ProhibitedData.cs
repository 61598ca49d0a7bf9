namespace LateInnings;

/// <summary>A word that players can't use in some place. It also counts inside longer words.</summary>
public abstract class ProhibitedWord
{
    public int Idx { get; set; }
    public string ProhibitedText { get; set; } = "";

    /// <summary>Whether a text holds one of these words, in capitals or not. A row without a word forbids nothing.</summary>
    public static bool IsIn(string text, string[]? words) =>
        words?.Any(word => !string.IsNullOrEmpty(word) && text.Contains(word, StringComparison.OrdinalIgnoreCase)) == true;
}

/// <summary>Not in nicknames.</summary>
public class ProhibitedBaseData : ProhibitedWord;

/// <summary>Not in names of clans.</summary>
public class ProhibitedClanData : ProhibitedWord;

/// <summary>Not in descriptions of clans.</summary>
public class ProhibitedClanDescData : ProhibitedWord;

/// <summary>Covered with stars in the chat.</summary>
public class ProhibitedChatData : ProhibitedWord;

public class ProhibitedBaseDataRecord : BaseDataRecord
{
    public ProhibitedBaseData[] ProhibitedBaseData { get; set; } = [];
}

public class ProhibitedClanDataRecord : BaseDataRecord
{
    public ProhibitedClanData[] ProhibitedClanData { get; set; } = [];
}

public class ProhibitedClanDescDataRecord : BaseDataRecord
{
    public ProhibitedClanDescData[] ProhibitedClanDescData { get; set; } = [];
}

public class ProhibitedChatDataRecord : BaseDataRecord
{
    public ProhibitedChatData[] ProhibitedChatData { get; set; } = [];
}
