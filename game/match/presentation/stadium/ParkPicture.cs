namespace LateInnings;

/// <summary>A piece of a stadium in the light of this match: "stand_3" shows "stand_3_night" at night, if there is one.</summary>
public class ParkPicture : SpriteView
{
    /// <summary>Shines only after the day.</summary>
    public bool IsLamp { get; set; }

    /// <summary>Chosen at once: the side stands are painted while they are still switched off.</summary>
    public string Picture
    {
        get;
        set => Sprite = Find(field = value);
    } = "";

    private Sprite? Find(string name)
    {
        var time = Mode.bNightGame ? "_night" : Mode.bSunsetGame ? "_sunset" : "_day";
        if (IsLamp && time == "_day")
            return null;
        var found = Bundle.Find<Sprite>(name + time) ?? Bundle.Find<Sprite>(name);
        if (found == null)
            Log.Warn($"there is no picture \"{name}{time}\"");
        return found;
    }
}
