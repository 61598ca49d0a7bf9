/*
 * Gives bats their own row and record types over the shared deck item classes, without adding
 * fields.
 */
namespace LateInnings;

public class BatBaseData : DeckItemData;

public class BatBaseDataRecord : BaseDataRecord
{
    public BatBaseData[] BatBaseData { get; set; } = [];
}

public class BatAbilityBaseData : DeckItemAbilityData;

public class BatAbilityBaseDataRecord : BaseDataRecord
{
    public BatAbilityBaseData[] BatAbilityBaseData { get; set; } = [];
}
