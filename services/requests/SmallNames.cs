using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace LateInnings.Services;

/// <summary>An answer that the game takes apart name by name. All its names begin small.</summary>
internal sealed record SmallNames(object Answer)
{
    private static readonly JsonSerializerSettings s_writing = new()
    {
        ContractResolver = new DefaultContractResolver
        {
            NamingStrategy = new CamelCaseNamingStrategy { ProcessDictionaryKeys = false, OverrideSpecifiedNames = false },
        },
    };

    public string Write() => JsonConvert.SerializeObject(Answer, s_writing);
}
