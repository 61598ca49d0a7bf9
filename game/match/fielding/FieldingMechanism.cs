namespace LateInnings;

/// <summary>What ratings make of a fielder. The weights come with each match.</summary>
public static partial class FieldingMechanism
{
    public static float getFieldDelay(int fielding) => 0;
    public static float getFieldSpeed(int a, int b) => 0;
    public static float getThrowSpeed(int throwing, bool bOutField) => 0;
    public static float getNormalThrowDelayRate(int fielding) => 0;
    public static float getCatchDelayRate(ThrowType type, int fielding, bool spinDelay) => 0;
    public static float getThrowReadyDelay(ThrowType type) => 0;
    public static float getTaggingDelay(int fielding, int throwing) => 0;
    public static ThrowType getThrowType(ThrowState state) => default;
    public static ThrowType getDPThrowException(int posIndex, ThrowType type) => default;
    public static bool getThrowAddDelayException(int posIndex, ThrowType type) => true;
    public static int getCoverIndexException(int posIndex, float firstAngle) => 0;
    public static int getFielderCatchReadyDir(int posIndex, float firstAngle) => 0;
    public static int getCatcherCatchException(int throwerIndex, float angle) => 0;
    public static int getDirException(int dir, float dX, float dY) => 0;
    public static int getJumpCatchException(int dir, int posIndex) => 0;
    public static int getDashDir(int posIndex) => 0;
    public static int getFenceColException(int dir) => 0;
    public static int getDashDirException(int dir) => 0;
    public static int getCatcherTagException(int dir) => 0;
    public static int getGrounderDir(int dir) => 0;
    public static int getFlyballDirException(int dir) => 0;
    public static int getSlidingUpException(int dir) => 0;
    public static int getSlidingUpException2(int dir) => 0;
    public static bool checkPitcherActRange(
        float posY, float originY, float power, bool bBound, float angle, float angleZ) => false;
    public static bool checkRightCornerFielder(int index) => false;
    public static bool checkLeftCornerFielder(int index) => false;
    public static float getDistance(float x1, float x2, float y1, float y2) => 0;
    public static float getGroundTime(float x1, float x2, float y1, float y2, float firstSpeed) => 0;
    public static float getTime(float ox, float oy, float dx, float dy, float speed, float delay) => 0;
}
