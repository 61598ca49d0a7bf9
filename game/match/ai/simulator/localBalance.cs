/*
 * Loads balance values from four tables of a SQLite file and copies them into static fields of the
 * pitching, fielding and running mechanisms. LoadDB comes first: it opens the file and fills one
 * dictionary per table with names and texts. The set methods then look up each name, parse its
 * text and assign the number, so loading alone changes nothing in the match. The static methods
 * reach the component through Instance, which is there only between Created and Destroyed.
 */
using System.Globalization;
using Microsoft.Data.Sqlite;

namespace LateInnings;

/// <summary>A developer's own balance of the match, from a database in the data folder.</summary>
public class localBalance : Component
{
    /// <summary>
    /// Values stay text until a set method parses them, so a malformed number shows up there and
    /// not while loading.
    /// </summary>
    public Dictionary<string, string> batting_balance_db = [], pitching_balance_db = [], fielding_balance_db = [],
        running_balance_db = [];
    /// <summary>
    /// Stays open after LoadDB, because the Init methods read through it; the next load or
    /// Destroyed closes it.
    /// </summary>
    public SqliteConnection? connection;
    public List<Action> list_callBack = [];

    public static localBalance Instance { get; private set; } = null!;

    /// <summary>
    /// With no live component, Instance is null and these four calls throw a
    /// NullReferenceException.
    /// </summary>
    public static void SetPitchingBalance() => Instance.setPitchingBalance();
    public static void SetFieldingBalance() => Instance.setFieldingBalance();
    public static void SetRunningBalance() => Instance.setRunningBalance();
    public static void SetBattingBalance() => Instance.setBattingBalance();

    /// <summary>Reads all four tables. Names that are known already keep their values.</summary>
    /// <exception cref="SqliteException">The file or one of its tables is missing.</exception>
    public void LoadDB()
    {
        // Runs before the file is opened, so callbacks added earlier are gone even when the load
        // then fails.
        InitMethodList();
        connection?.Dispose();
        var path = $"{DataFolder.Path}/Resources/MainGame/localbalance/local_balance.db";
        // ReadOnly makes Open fail on a missing file, where the default mode would create an empty
        // one. Without pooling, Dispose really closes the file instead of keeping it for reuse.
        connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = path, Mode = SqliteOpenMode.ReadOnly, Pooling = false }.ToString());
        connection.Open();
        Log.Info($"=================>> connection = {connection.DataSource}");
        // Each call needs its table to exist, the batting one too, though none of its values is
        // assigned later. A missing table ends the load there, with the earlier tables already in
        // their dictionaries.
        InitBattingDB();
        InitPitchingDB();
        InitFieldingDB();
        InitRunningDB();
    }

    public void InitMethodList() => list_callBack.Clear();

    public void InitBattingDB() => Load<batting_balance>(batting_balance_db, "batting");

    public void InitPitchingDB() => Load<pitching_balance>(pitching_balance_db, "pitching");

    public void InitFieldingDB() => Load<fielding_balance>(fielding_balance_db, "field");

    public void InitRunningDB() => Load<running_balance>(running_balance_db, "run");

    /// <summary>
    /// Assigns from top to bottom, and a name the table lacks throws a KeyNotFoundException: fields
    /// above it then have their new values, those below keep the old ones. The fielding and running
    /// methods behave the same way.
    /// </summary>
    public void setPitchingBalance()
    {
        PitchingMechanism.CONTROL_VALUE = Read(pitching_balance_db, "control_value");
        PitchingMechanism.GUWEE_VALUE = Read(pitching_balance_db, "guwee_value");
        PitchingMechanism.BALLSPEED_VALUE = Read(pitching_balance_db, "ballspeed_value");
        PitchingMechanism.BALLMOVEMENT_VALUE = Read(pitching_balance_db, "ballmovement_value");
        PitchingMechanism.MIN_NORMAL_CONTROL_VALUE = Read(pitching_balance_db, "min_normal_control_value");
        PitchingMechanism.MIN_GOOD_CONTROL_VALUE = Read(pitching_balance_db, "min_good_control_value");
        PitchingMechanism.MIN_PERFECT_CONTROL_VALUE = Read(pitching_balance_db, "min_perfect_control_value");
        PitchingMechanism.USER_CONTROL_SPEED = Read(pitching_balance_db, "user_control_speed");
        PitchingMechanism.PERFECT_GUWEE_RATE = Read(pitching_balance_db, "perfect_guwee_rate");
        PitchingMechanism.GOOD_GUWEE_RATE = Read(pitching_balance_db, "good_guwee_rate");
        PitchingMechanism.NORMAL_GUWEE_RATE = Read(pitching_balance_db, "normal_guwee_rate");
    }

    public void setFieldingBalance()
    {
        FieldingMechanism.BASIC_FIELD_DELAY = Read(fielding_balance_db, "basic_field_delay");
        FieldingMechanism.BASIC_THROW_DELAY = Read(fielding_balance_db, "basic_throw_delay");
        FieldingMechanism.BASIC_FIELDER_SPEED = Read(fielding_balance_db, "basic_fielder_speed");
        FieldingMechanism.BASIC_THROW_SPEED = Read(fielding_balance_db, "basic_throw_speed");
        FieldingMechanism.FIELDING_ADJUST_RATE = Read(fielding_balance_db, "fielding_adjust_rate");
        FieldingMechanism.SPECIAL_GROUNDER_MIN_VALUE = Read(fielding_balance_db, "special_grounder_min_value");
        FieldingMechanism.SLIDING_CATCH_OFFSET = Read(fielding_balance_db, "sliding_catch_offset");
        FieldingMechanism.SPECIAL_FLYCATCH_MIN_VALUE = Read(fielding_balance_db, "special_flycatch_min_value");
        FieldingMechanism.DIVING_CATCH_OFFSET = Read(fielding_balance_db, "diving_catch_offset");
        FieldingMechanism.HR_STEAL_MAX_VALUE = Read(fielding_balance_db, "hr_steal_max_value");
    }

    public void setRunningBalance()
    {
        RunningMechnism.BASIC_DELAY = Read(running_balance_db, "basic_delay");
        RunningMechnism.DELAY_DECREASE_RATE = Read(running_balance_db, "delay_decrease_rate");
        RunningMechnism.BASIC_SPEED_MINIMUM = Read(running_balance_db, "basic_speed_minimum");
        RunningMechnism.SPEED_INCREASE_RATE = Read(running_balance_db, "speed_increase_rate");
        RunningMechnism.BASIC_ACCEL_RATE_MINIMUM = Read(running_balance_db, "basic_accel_rate_minimum");
        // The cast drops the fraction, so a stored 12.9 becomes 12. The four ranges here and
        // STEAL_SPEED are assigned as whole numbers, the other running values as floats.
        RunningMechnism.SLIDING_RANGE = (int)Read(running_balance_db, "sliding_range");
        RunningMechnism.RUSH_RANGE = (int)Read(running_balance_db, "rush_range");
        RunningMechnism.CLOSE_PLAY_RANGE = (int)Read(running_balance_db, "close_play_range");
        RunningMechnism.BASE_ARRIVE_RANGE = (int)Read(running_balance_db, "base_arrive_range");
        RunningMechnism.STEAL_DELAY = Read(running_balance_db, "steal_delay");
        RunningMechnism.STEAL_SPEED = (int)Read(running_balance_db, "steal_speed");
        RunningMechnism.STEAL_ACCEL = Read(running_balance_db, "steal_accel");
        RunningMechnism.PICKOFF_SAFE_DELAY = Read(running_balance_db, "pickoff_safe_delay");
        RunningMechnism.PICKOFF_SAFE_SPEED = Read(running_balance_db, "pickoff_safe_speed");
        RunningMechnism.PICKOFF_OUT_DELAY = Read(running_balance_db, "pickoff_out_delay");
        RunningMechnism.PICKOFF_OUT_SPEED = Read(running_balance_db, "pickoff_out_speed");
        RunningMechnism.OVERRUN_SAFE_LIMIT = Read(running_balance_db, "overrun_safe_limit");
        RunningMechnism.OVERRUN_DANGER_LIMIT = Read(running_balance_db, "overrun_danger_limit");
        RunningMechnism.OVERRUN_HOMERUSH_LIMIT = Read(running_balance_db, "overrun_homerush_limit");
        RunningMechnism.RUNNER_BACK_DELAY = Read(running_balance_db, "runner_back_delay");
        RunningMechnism.HITTERRUNNER_DELAY_RATE = Read(running_balance_db, "hitterrunner_delay_rate");
    }

    public void setBattingBalance() { } // no value of that table is in use

    protected override void Created()
    {
        Log.Info("the local balance can be loaded");
        Instance = this;
    }

    protected override void Destroyed()
    {
        connection?.Dispose();
        Instance = null!;
    }

    /// <summary>
    /// The invariant culture reads a point as the decimal sign on every machine; under German
    /// settings "1.5" would be parsed as 15.
    /// </summary>
    private static float Read(Dictionary<string, string> table, string name) =>
        float.Parse(table[name], CultureInfo.InvariantCulture);

    private void Load<TRow>(Dictionary<string, string> table, string title)
        where TRow : batting_balance, new()
    {
        // The Init methods are public, so one of them called before LoadDB ends here with a clear
        // message.
        using var query = (connection ?? throw new InvalidOperationException("LoadDB opens the file")).CreateCommand();
        // The name of the row class is the name of the table, so renaming the class breaks the
        // query. The rowid order settles which of two rows with the same name comes first.
        query.CommandText = $"SELECT name, value FROM {typeof(TRow).Name} ORDER BY rowid";
        using var rows = query.ExecuteReader();
        while (rows.Read())
        {
            var row = new TRow { name = rows.GetString(0), value = rows.GetString(1) };
            // TryAdd keeps the first value: of two rows for one name, 3 and then 5, the dictionary
            // holds 3 and the second row is only logged. Assigning through the indexer would let
            // the last one win.
            if (!table.TryAdd(row.name, row.value))
                Log.Info($"Error duplicate Key : {title} balance{row.name}");
        }
    }
}

/// <summary>A value by its name; each table has rows of its own.</summary>
public class batting_balance
{
    public string name { get; set; } = "";

    public string value { get; set; } = "";
}

/// <summary>
/// This class and the two below add no members: as type arguments of Load, their names select the
/// table.
/// </summary>
public class pitching_balance : batting_balance;

public class fielding_balance : batting_balance;

public class running_balance : batting_balance;
