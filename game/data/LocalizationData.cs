namespace LateInnings;

/// <summary>The table of texts: one row for each key, one column for each language.</summary>
public class LocalizationDataRecord
{
    public LocalizationItem[] LocalizationItem = [];
}

/// <summary>One text in all its languages. A language without its own has none here.</summary>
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
}
