/*
 * Plain data; each instance gets its own two-element stealValue array.
 */
namespace baseballplay;

public class CFielderSkill
{
    public bool bAvailable;
    public int activePer, successPer, vsWinPer, bonusValue;
    public int[] stealValue = new int[2];
}
