namespace baseballplay;

/// <summary>Ability points of a card as values of a match.</summary>
public static class InGameValue
{
    public static SkillIndex changeSkillIndex(int id) => default;
    public static int changeSkillIndex(SkillIndex s) => 1;
    public static bool isPassiveFieldSkill(SkillIndex s) => false;
    public static bool isPassiveRunnerSkill(SkillIndex s) => false;
    public static bool isPassiveFielding(SkillIndex s) => false;
    public static bool isPassiveThrowing(SkillIndex s) => false;
    public static bool isPassiveSkill(SkillIndex s) => false;
    public static int GetMaxLevel(int index) => 5;
    public static int GetContactValue(int value) => value * 10;
    public static int GetPowerValue(int value) => value * 10;
    public static int GetVisionValue(int value) => value * 10;
    public static int GetFieldingValue(int value) => value * 10;
    public static int GetSpeedValue(int value) => value * 10;
    public static int GetThrowingValue(int value) => value * 10;
    public static int GetControlValue(int value) => value * 10;
    public static int GetGuweeValue(int value) => value * 10;
    public static int GetAddContactValue(int value) => value * 10;
    public static int GetAddPowerValue(int value) => value * 10;
    public static int GetAddVisionValue(int value) => value * 10;
    public static int GetAddControlValue(int value) => value * 10;
    public static int GetAddGuweeValue(int value) => value * 10;
}
