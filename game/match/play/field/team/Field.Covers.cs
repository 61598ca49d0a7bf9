/*
 * Decides which fielder goes to which base and whether a base still needs somebody. Two records
 * work together: the bBaseCoverd flag of each base, and each fielder's bBaseCovering with
 * nCoveringIndex, which tells who is assigned to it. For a steal or pickoff the men are put at
 * their bases at once; after a throwing error just the bases without a flag get a man.
 */
namespace LateInnings;

// Who covers which base.
public partial class Field
{
    public void setBaseCover(int baseIndex) => bBaseCoverd[baseIndex] = true;

    public int getBaseCoverIndex(int baseIndex) =>
        Array.FindIndex(fielder, player => player.bBaseCovering && player.nCoveringIndex == baseIndex);

    /// <summary>
    /// Another infielder already assigned to the base is enough to answer no, even before the base
    /// is flagged; the asking fielder's own assignment does not count.
    /// </summary>
    public bool checkCoverNeeded(int baseIndex, int posIndex)
    {
        for (var index = 0; index <= LastInfielder && !bBaseCoverd[baseIndex]; index++)
        {
            if (index != posIndex && fielder[index].bBaseCovering && fielder[index].nCoveringIndex == baseIndex)
                return false;
        }

        return !bBaseCoverd[baseIndex];
    }

    public void setBaseCover_Steal_PickOff()
    {
        Cover(2, FieldParm.FIRSTBASE_INDEX, -10);
        Cover(4, FieldParm.THIRDBASE_INDEX, 10);
        if (batter.sign == 1 || run.bPickOff)
            Cover(3, FieldParm.SECONDBASE_INDEX, 30);
        else
            Cover(5, FieldParm.SECONDBASE_INDEX, -10);
    }

    /// <param name="coverIndex">The fielder who goes after the ball.</param>
    public void setBaseCoverAfterThrowError(int coverIndex)
    {
        // The pitcher, 0, replaces whoever is after the ball. Since coverIndex matches at most one
        // of 2, 4 and Catcher, he is never sent to two bases.
        if (!bBaseCoverd[0])
            fielder[coverIndex == 2 ? 0 : 2].setBaseCover(FieldParm.FIRSTBASE_INDEX);
        if (!bBaseCoverd[1])
            CoverSecond(coverIndex);
        if (!bBaseCoverd[2])
            fielder[coverIndex == 4 ? 0 : 4].setBaseCover(FieldParm.THIRDBASE_INDEX);
        if (!bBaseCoverd[3])
            fielder[coverIndex == Catcher ? 0 : Catcher].setBaseCover(FieldParm.HOMEBASE_INDEX);
    }

    private void Cover(int index, int baseIndex, float gap)
    {
        fielder[index].posX = Park.getBasePosX(baseIndex) + gap;
        fielder[index].posY = Park.getBaseOriginY(baseIndex) + 20;
        fielder[index].setBaseCover(baseIndex);
    }

    /// <summary>The middle infielder who is free covers; the other one backs up.</summary>
    private void CoverSecond(int busy)
    {
        // 8 - busy turns 3 into 5 and 5 into 3. With anyone else busy, 3 covers if that man's x is
        // below the mound's, otherwise 5.
        var cover = busy is 3 or 5 ? 8 - busy : fielder[busy].posX < Park.moundX ? 3 : 5;
        fielder[cover].setBaseCover(FieldParm.SECONDBASE_INDEX);
        if (busy is 3 or 5)
            return;
        var other = fielder[8 - cover];
        // Without this getBaseCoverIndex could still pick him as the receiver at a base he is
        // leaving.
        other.bBaseCovering = false;
        other.setBackupPosition(0, 0, true);
    }
}
