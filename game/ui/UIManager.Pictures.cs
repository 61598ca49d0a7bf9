namespace LateInnings;

/// <summary>Sprites by sheet and name, and the flags of countries, which come from a server.</summary>
public partial class UIManager
{
    private const string IncludeAtlas = "IncludeAtlas";
    /// <summary>Width and height of the flag for those who show none.</summary>
    private const float PlainFlagWidth = 132;
    private const float PlainFlagHeight = 87;

    private readonly Dictionary<string, SpriteSheet?> dic_RegistAtlas = [];
    private readonly Dictionary<string, Sprite> national_flags = [];

    /// <summary>Nothing to do: an atlas is loaded when its first picture is asked for.</summary>
    public void LoadAtlas(string atlasName) { }

    public void ClearAtlas() => dic_RegistAtlas.Clear();

    public Sprite? GetAtlas(string atlasName, string spriteName)
    {
        if (atlasName == "")
            return null;
        if (!dic_RegistAtlas.TryGetValue(atlasName, out var atlas)
            && (atlas = MainManager.AssetBundle.LoadSpriteAtlas("atlas", atlasName)) != null)
            dic_RegistAtlas.Add(atlasName, atlas);
        return atlas?[spriteName];
    }

    /// <summary>A sprite that the program itself brings.</summary>
    public Sprite? GetIncludeSprite(string spriteName)
    {
        if (!dic_RegistAtlas.TryGetValue(IncludeAtlas, out var atlas))
            dic_RegistAtlas.Add(IncludeAtlas, atlas = Bundle.BuiltIn.LoadSheet("Atlas/" + IncludeAtlas));
        return atlas?[spriteName];
    }

    /// <summary>Shows a country's flag: at once when it is here already, otherwise when it has come.</summary>
    public void SetNationalFlagTexture(Image? image, string? code)
    {
        code = ShownCode(code);
        if (image == null)
            return;
        if (code == "")
        {
            image.Sprite = GetAtlas("Popup", "Ui_Flag_Default");
            image.Node.Box.Height = MathF.Ceiling(image.Node.Box.Width * PlainFlagHeight / PlainFlagWidth);
        }
        else if (national_flags.TryGetValue(code, out var flag))
        {
            ShowFlag(image, flag);
        }
        else
        {
            Run(LoadFlag(code, image));
        }
    }

    /// <summary>Brings all flags here, one after another.</summary>
    public void PreloadNationalFlagTexture() => Run(PreloadFlags());

    /// <summary>The code, or nothing when its flag isn't to be shown to this player or there is none.</summary>
    private static string ShownCode(string? code)
    {
        if (string.IsNullOrEmpty(code) || code is "un" or "pn" || code.Contains("no_sim_"))
            return "";
        var row = MainManager.Database.LoadFlagBaseData(code);
        return row != null && GameConfig.CheckCountryFlagCondition(row.Condition, row.Code2, row.ConditionValue) ? "" : code;
    }

    private static void ShowFlag(Image? image, Sprite flag)
    {
        if (image == null)
            return;
        image.Sprite = flag;
        image.Node.Box.Height = image.Node.Box.Width;
    }

    private IEnumerator<Wait> LoadFlag(string code, Image? image)
    {
        var call = WebCall.Picture($"{GameConfig.FlagURL}{code.ToUpperInvariant()}.png").Send(this);
        yield return Wait.For(call);
        if (!national_flags.TryGetValue(code, out var flag))
        {
            if (GameConfig.ReadPicture(call) is not { } picture)
                yield break;
            flag = Sprite.Of(picture);
            national_flags.Add(code, flag);
        }
        ShowFlag(image, flag);
    }

    private IEnumerator<Wait> PreloadFlags()
    {
        foreach (var row in MainManager.Database.LoadFlagBaseDatas() ?? [])
        {
            if (ShownCode(row.Code2) is not "" and var code && !national_flags.ContainsKey(code))
                yield return Run(LoadFlag(code, null));
        }
    }
}
