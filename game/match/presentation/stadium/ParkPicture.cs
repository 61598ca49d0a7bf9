namespace LateInnings;

/// <summary>A piece of a stadium in the light of this match: "stand_3" shows "stand_3_night" at night, if there is one.</summary>
public class ParkPicture : SpriteView
{
    public string picture = "";

    /// <summary>Shines only after the day.</summary>
    public bool isLamp;

    protected override void Created()
    {
        var time = Mode.bNightGame ? "_night" : Mode.bSunsetGame ? "_sunset" : "_day";
        if (isLamp && time == "_day")
            return;
        Sprite = Bundle.Find<Sprite>(picture + time) ?? Bundle.Find<Sprite>(picture);
        if (Sprite == null)
            Log.Warn($"there is no picture \"{picture}{time}\"");
    }
}
