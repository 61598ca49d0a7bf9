using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace LateInnings.Workshop;

/// <summary>What all tables share: how rows are written, and how their texts and pictures are called.</summary>
internal static class Rows
{
    public const int Stadiums = 8;
    public const int TopLevel = 13;

    public static string Name(string table, int idx) => $"Row.{table}.{idx}.Name";

    public static string Desc(string table, int idx) => $"Row.{table}.{idx}.Desc";

    public static string Picture(string thing, int idx) => $"{thing}_{idx:D3}";

    /// <summary>A table as text: one row a line, without the columns that are empty.</summary>
    public static string Write(string key, IEnumerable<object> rows)
    {
        var text = new StringBuilder($$"""{"{{key}}":[""");
        var separator = "\n";
        foreach (var row in rows)
        {
            text.Append(separator).Append(WithoutEmptyColumns(row).ToString(Formatting.None));
            separator = ",\n";
        }
        return text.Append("\n]}\n").ToString();
    }

    private static JObject WithoutEmptyColumns(object row) =>
        new(JObject.FromObject(row).Properties().Where(column => column.Value.Type switch
        {
            JTokenType.Integer => (long)column.Value != 0,
            JTokenType.String => (string?)column.Value != "",
            _ => true,
        }));
}
