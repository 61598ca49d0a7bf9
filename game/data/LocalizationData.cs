namespace LateInnings;

/// <summary>The table of texts: one row for each key, one column for each language.</summary>
public class LocalizationDataRecord
{
    private ILookup<string, LocalizationItem>? rows;

    public LocalizationItem[] LocalizationItem = [];

    /// <summary>The rows of a key, in their order.</summary>
    public IEnumerable<LocalizationItem> Find(string key) => (rows ??= LocalizationItem.ToLookup(row => row.key))[key];
}

/// <summary>One text in all its languages. Where a language has none, English stands in.</summary>
public class LocalizationItem
{
    public string key = "";
    public string? Eng;
    public string? Kor;
    public string? Esp;
    public string? Jpn;
    public string? ChnT;
    public string? ChnS;
    public string? Fra;
    public string? Deu;
    public string? Idn;
    public string? Ita;
    public string? Prt;
    public string? Rus;
    public string? Tha;
    public string? Tur;
    public string? Vnm;

    public string In(GameDefine.eLanguage language)
    {
        var text = language switch
        {
            GameDefine.eLanguage.China_Simplified => ChnS,
            GameDefine.eLanguage.France => Fra,
            GameDefine.eLanguage.Germany => Deu,
            GameDefine.eLanguage.China_Traditional => ChnT,
            GameDefine.eLanguage.Indonesia => Idn,
            GameDefine.eLanguage.Italy => Ita,
            GameDefine.eLanguage.Japan => Jpn,
            GameDefine.eLanguage.Korea => Kor,
            GameDefine.eLanguage.Portugal => Prt,
            GameDefine.eLanguage.Russia => Rus,
            GameDefine.eLanguage.Spain => Esp,
            GameDefine.eLanguage.Thailand => Tha,
            GameDefine.eLanguage.Turkey => Tur,
            GameDefine.eLanguage.Vietnam => Vnm,
            _ => Eng,
        };
        return string.IsNullOrEmpty(text) ? Eng ?? "" : text;
    }
}
