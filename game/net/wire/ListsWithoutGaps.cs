using System.Collections;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace LateInnings;

/// <summary>
/// Drops the nulls from lists of records as they are read. A list in which an empty place means something says so by its
/// type, as <c>Chest?[]</c> does, and keeps them.
/// </summary>
internal sealed class ListsWithoutGaps : DefaultContractResolver
{
    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        if (FindItems(member) is { Type.IsClass: true, ReadState: NullabilityState.NotNull } items)
            property.ValueProvider = new Sieve(property.ValueProvider!, items.Type);
        return property;
    }

    private static NullabilityInfo? FindItems(MemberInfo member)
    {
        var context = new NullabilityInfoContext();
        var list = member is FieldInfo field ? context.Create(field) : context.Create((PropertyInfo)member);
        var items = list.Type.IsSZArray ? list.ElementType
            : list.Type.IsGenericType && list.Type.GetGenericTypeDefinition() == typeof(List<>) ? list.GenericTypeArguments[0]
            : null;

        // Texts and rows of numbers are counted by their places.
        return items?.Type == typeof(string) || items?.Type.IsArray == true ? null : items;
    }

    private sealed class Sieve(IValueProvider member, Type itemType) : IValueProvider
    {
        public object? GetValue(object target) => member.GetValue(target);

        public void SetValue(object target, object? value) =>
            member.SetValue(target, value is IList list && list.Contains(null) ? WithoutNulls(list) : value);

        private object WithoutNulls(IList list)
        {
            var kept = list.OfType<object>().ToArray();
            var items = Array.CreateInstance(itemType, kept.Length);
            kept.CopyTo(items, 0);
            return list is Array ? items : Activator.CreateInstance(list.GetType(), items)!;
        }
    }
}
