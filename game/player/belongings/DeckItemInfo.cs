namespace LateInnings;

/// <summary>What kinds of bats and kinds of balls have in common: up to three abilities.</summary>
/// <typeparam name="TAbility">The row of an ability.</typeparam>
public abstract class DeckItemInfo<TAbility>
    where TAbility : DeckItemAbilityData
{
    public TAbility? AType_Ability;
    public TAbility? BType_Ability;
    public TAbility? CType_Ability;
    public bool isEquip;

    public bool isDisplay => Row is { Display: not 0 };

    /// <summary>The item's own row; none when the tables don't know it.</summary>
    protected abstract DeckItemData? Row { get; }

    public bool GetIsEquip() => isEquip;

    public TAbility? GetATypeAbilityData() => AType_Ability;

    public TAbility? GetBTypeAbilityData() => BType_Ability;

    public TAbility? GetCTypeAbilityData() => CType_Ability;

    public short GetATypeAbilityLevel() => Row is { AbilityTypeA: > 0 } row ? row.AbilityTypeALevel : (short)0;

    public short GetBTypeAbilityLevel() => Row is { AbilityTypeB: > 0 } row ? row.AbilityTypeBLevel : (short)0;

    public short GetCTypeAbilityLevel() => Row is { AbilityTypeC: > 0 } row ? row.AbilityTypeCLevel : (short)0;

    protected void LoadAbilities(Func<short, TAbility?> load)
    {
        AType_Ability = Load(Row?.AbilityTypeA);
        BType_Ability = Load(Row?.AbilityTypeB);
        CType_Ability = Load(Row?.AbilityTypeC);

        TAbility? Load(short? type) => type > 0 ? load(type.Value) : null;
    }
}
