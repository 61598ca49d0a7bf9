/*
 * Gives names to the numbers of three separate groups, which overlap, so that 3 is ST_G among the
 * statistics but ST_FLYHIT among the batted balls and a number is clear just within its group.
 */
namespace baseballplay;

/// <summary>Numbers of the statistics.</summary>
public static class Param
{
    // Batting, running and fielding
    public const int ST_G = 3, ST_PA = 4, ST_AB = 5, ST_H = 6, ST_2B = 7, ST_3B = 8, ST_HR = 9, ST_RBI = 10, ST_R = 11,
        ST_BB = 12, ST_HBP = 13, ST_SO = 14, ST_DP = 15, ST_SBS = 16, ST_SBF = 17,
        ST_PO = 18, ST_A = 19, ST_E = 20, ST_SBA = 21, ST_CS = 22;

    // Pitching
    public const int ST_IP = 23, ST_PSO = 24, ST_PBB = 25, ST_PH = 26, ST_PR = 27, ST_PER = 28, ST_PE = 29, ST_PWP = 30,
        ST_PHBP = 31, ST_PHR = 32, ST_P2B = 33, ST_P3B = 34, ST_PNP = 35, ST_TBF = 36, ST_PW = 37, ST_PL = 38, ST_HLD = 39,
        ST_SV = 40, ST_BS = 41, ST_CG = 42, ST_SHO = 43;

    // Kinds of batted balls
    public const int ST_FLY = 0, ST_GROUNDER = 1, ST_LINER = 2, ST_FLYHIT = 3, ST_GROUNDERHIT = 4, ST_LINERHIT = 5;

    // Achievements
    public const int P_ACHIEVE_NONE = 0, P_ACHIEVE_TRY = 1, P_ACHIEVE_COMPLETE = 2;

    /// <summary>
    /// Here the catcher is 1 and the shortstop 5, one below their scorebook numbers; 0 and 9 both
    /// read DH.
    /// </summary>
    public static readonly string[] position = ["DH", "C", "1B", "2B", "3B", "SS", "LF", "CF", "RF", "DH"];
}
