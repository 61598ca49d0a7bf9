namespace LateInnings;

// Borders and areas of the event games.
public partial class FieldInfoManager
{
    public void setEventGameSize() { }
    public void InitParkFactor_EventGame() { }
    public void eventBoarderEffect(int score) { }
    public void Set_Event4_Area(AreaType areaType, AreaEffectZone expansion) { }
}
