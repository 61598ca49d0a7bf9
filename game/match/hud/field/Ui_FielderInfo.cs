namespace LateInnings;

/// <summary>Name plates of fielder and runner.</summary>
public class Ui_FielderInfo : Component
{
    public void SetActive(bool bActive) { }
    public void SetFielderEffect(bool bMyTurn) { }
    public void SetRunnerEffect(Node transform, bool bMyTurn, bool bEffectOn) { }
}
