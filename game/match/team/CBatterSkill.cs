/*
 * Plain data without logic: the flags start false, the numbers zero.
 */
namespace baseballplay;

public class CBatterSkill
{
    public bool bAvailable, bActivate;
    public int activePer, successPer, winPer;
}
