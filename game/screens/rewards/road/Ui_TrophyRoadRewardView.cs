namespace LateInnings;

/// <summary>A stadium with its name and number. It is in no screen.</summary>
public class Ui_TrophyRoadRewardView : UIItem
{
    /// <summary>The first is the stadium's.</summary>
    public Node[] ViewObjects = [];
    public Figure StadiumObject = null!;
    public Label StadiumNameText = null!;
    public Label StadiumNoText = null!;

    /// <summary>An open stadium floats and has its lights on.</summary>
    public static void ShowStadium(Figure figure, int stadium, bool isOpen)
    {
        var name = $"Ui_Matching_Stadium_{stadium:D3}";
        var motion = isOpen ? name : name + "_Off";
        figure.Data = MainManager.AssetBundle.LoadSkeletonDataAsset("stadiumicon", name + "_SkeletonData");
        if (figure.Data?.Motions.ContainsKey(motion) ?? false)
            figure.State.Play(0, motion, loops: true);
    }

    public void SetRewardView(int stadium_index)
    {
        foreach (var view in ViewObjects)
            view.IsOn = view == ViewObjects[0];
        ShowStadium(StadiumObject, stadium_index, isOpen: true);
        if (MainManager.Database.LoadStadiumBaseData(stadium_index) is not { } row)
            return;
        DeckTexts.Show(StadiumNameText, row.NameId);
        DeckTexts.Show(StadiumNoText, $"Stadium {stadium_index}");
    }
}
