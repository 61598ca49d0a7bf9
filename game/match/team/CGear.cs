/*
 * Plain data; the skill map starts empty rather than null.
 */
namespace baseballplay;

public class CGear
{
    public GearType gearType;
    public int gearEffect1, gearEffect2, gearEffect3, gearEffect4, gearEffect5, gearEffect6, gearEffect7;
    public Dictionary<SkillIndex, int> gearSkills = [];
}
