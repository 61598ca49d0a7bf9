using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace LateInnings.Engine;

/// <summary>
/// The state of a class of components that can be set from outside: its public fields and properties. Layouts write it,
/// copies take it over.
/// </summary>
internal sealed class Settings
{
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, Settings> s_known = new();

    private readonly Dictionary<string, Setting> _byName = [];
    private readonly Dictionary<string, Setting> _byNameInAnyCase = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<Setting> _all = [];
    private readonly List<SignalMember> _signals = [];

    private Settings(Type type)
    {
        // From the oldest ancestor down, each in the order of its lines: ranges come before the values they limit.
        foreach (var ancestor in Ancestry(type).Reverse())
        {
            foreach (var member in ancestor.GetMembers(Own).OrderBy(static member => member.MetadataToken))
            {
                Add(member);
            }
        }
    }

    public IReadOnlyList<Setting> All => _all;

    public static Settings Of(Type type) => s_known.GetOrAdd(type, static type => new Settings(type));

    /// <summary>The setting of this name; one that differs in letter case alone serves as well.</summary>
    public Setting? Find(string name) => _byName.GetValueOrDefault(name) ?? _byNameInAnyCase.GetValueOrDefault(name);

    /// <summary>The signal of this name, in any letter case.</summary>
    public SignalMember? FindSignal(string name) =>
        _signals.Find(signal => signal.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Makes a component equal to another one of its class.</summary>
    /// <param name="from">The original.</param>
    /// <param name="to">The copy.</param>
    /// <param name="counterpart">Gives the copy of an object that was copied as well, of any other the object itself.</param>
    public void Copy(object from, object to, Func<object, object> counterpart)
    {
        foreach (var setting in _all)
        {
            if (setting.IsCopied)
            {
                setting.Set(to, CopyValue(setting.Get(from), counterpart));
            }
        }

        foreach (var member in _signals)
        {
            if (member.Get(from) is { } signal && member.Get(to) is { } copy)
            {
                signal.CopyLastingTo(copy, counterpart);
            }
        }
    }

    private static object? CopyValue(object? value, Func<object, object> counterpart)
    {
        switch (value)
        {
            case EngineObject:
                return counterpart(value);
            case Material { Owner: { } owner } own when counterpart(owner) is Visual copied && copied != owner:
                return own.Copy(copied);
            case Array array:
                var copy = (Array)array.Clone();
                for (var i = 0; i < copy.Length; i++)
                {
                    copy.SetValue(CopyValue(copy.GetValue(i), counterpart), i);
                }

                return copy;
            case IList list when Setting.IsList(value.GetType()):
                var items = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (var item in list)
                {
                    items.Add(CopyValue(item, counterpart));
                }

                return items;
            default:
                return value;
        }
    }

    private static IEnumerable<Type> Ancestry(Type type)
    {
        for (var ancestor = type; ancestor is not null && ancestor != typeof(EngineObject); ancestor = ancestor.BaseType)
        {
            yield return ancestor;
        }
    }

    private void Add(MemberInfo member)
    {
        switch (member)
        {
            case FieldInfo { FieldType: var type } field when typeof(ISignal).IsAssignableFrom(type):
                _signals.Add(new SignalMember(field.Name, type, owner => (ISignal?)field.GetValue(owner)));
                break;
            case PropertyInfo { PropertyType: var type, CanRead: true } property when typeof(ISignal).IsAssignableFrom(type):
                _signals.Add(new SignalMember(property.Name, type, owner => (ISignal?)property.GetValue(owner)));
                break;
            case FieldInfo { IsInitOnly: false } field:
                Add(new Setting(field, field.FieldType, field.GetValue, field.SetValue));
                break;
            case PropertyInfo { GetMethod.IsPublic: true, SetMethod.IsPublic: true } property
                when property.GetIndexParameters().Length == 0:
                Add(new Setting(property, property.PropertyType, property.GetValue, property.SetValue));
                break;
        }
    }

    private void Add(Setting setting)
    {
        // A member that hides or overrides an older one takes its place.
        if (_byName.Remove(setting.Name, out var hidden))
        {
            _all.Remove(hidden);
        }

        setting.Order = _all.Count == 0 ? 0 : _all[^1].Order + 1;
        _byName.Add(setting.Name, setting);
        _byNameInAnyCase[setting.Name] = setting;
        _all.Add(setting);
    }
}

/// <summary>A signal that a class offers.</summary>
internal sealed record SignalMember(string Name, Type Type, Func<object, ISignal?> Get)
{
    /// <summary>What it tells; null when it only calls.</summary>
    public Type? Told => Type.IsGenericType ? Type.GetGenericArguments()[0] : null;
}

/// <summary>A public field or property.</summary>
internal sealed class Setting(MemberInfo member, Type type, Func<object, object?> get, Action<object, object?> set)
{
    public string Name { get; } = member.Name;

    public Type Type { get; } = type;

    /// <summary>For a list or an array the type of its items.</summary>
    public Type? ItemType { get; } = ItemTypeOf(type);

    /// <summary>Points to objects of the game: to one, or to several in a list.</summary>
    public bool IsReference { get; } = typeof(EngineObject).IsAssignableFrom(ItemTypeOf(type) ?? type);

    /// <summary>Settings are written in the order of their numbers.</summary>
    public int Order { get; set; }

    /// <summary>Code's own handlers and look-ups belong to one object alone.</summary>
    public bool IsCopied { get; } = !typeof(Delegate).IsAssignableFrom(type) && !typeof(IDictionary).IsAssignableFrom(type);

    /// <summary>Whether its class does without it: the type says so with its question mark.</summary>
    public bool IsOptional
    {
        get
        {
            var context = new NullabilityInfoContext();
            var nullability = member is PropertyInfo property ? context.Create(property) : context.Create((FieldInfo)member);
            return nullability.WriteState != NullabilityState.NotNull;
        }
    }

    public object? Get(object owner) => get(owner);

    public void Set(object owner, object? value) => set(owner, value);

    internal static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    private static Type? ItemTypeOf(Type type) =>
        type.IsArray ? type.GetElementType() : IsList(type) ? type.GetGenericArguments()[0] : null;
}
