/*
 * Holders for three tables of the season's pass; each has an empty array, not null, until its rows
 * are set.
 */
namespace LateInnings.Services;

public sealed class PassBaseDataRecord : BaseDataRecord
{
    public PassBaseDataDto[] PassBaseData { get; set; } = [];
}

public sealed class NotPassRewardDataRecord : BaseDataRecord
{
    public NotPassRewardDataDto[] NotPassRewardData { get; set; } = [];
}

public sealed class PassRewardDataRecord : BaseDataRecord
{
    public PassRewardDataDto[] PassRewardData { get; set; } = [];
}
