namespace LateInnings;

/// <summary>A developer's own balance of the match, from a database beside the program.</summary>
public class localBalance : Component
{
    public Dictionary<string, string> batting_balance_db = [], pitching_balance_db = [], fielding_balance_db = [],
        running_balance_db = [];
    public List<Action> list_callBack = [];

    public static localBalance Instance { get; private set; } = null!;

    public static void SetPitchingBalance() => Instance.setPitchingBalance();
    public static void SetFieldingBalance() => Instance.setFieldingBalance();
    public static void SetRunningBalance() => Instance.setRunningBalance();
    public static void SetBattingBalance() => Instance.setBattingBalance();

    public void LoadDB() { }
    public void InitMethodList() => list_callBack.Clear();
    public void InitBattingDB() { }
    public void InitPitchingDB() { }
    public void InitFieldingDB() { }
    public void InitRunningDB() { }
    public void setPitchingBalance() { }
    public void setFieldingBalance() { }
    public void setRunningBalance() { }
    public void setBattingBalance() { }

    protected override void Created() => Instance = this;

    protected override void Destroyed() => Instance = null!;
}

/// <summary>A value by its name; each table has rows of its own.</summary>
public class batting_balance
{
    public string name { get; set; } = "";

    public string value { get; set; } = "";
}

public class pitching_balance : batting_balance;

public class fielding_balance : batting_balance;

public class running_balance : batting_balance;
