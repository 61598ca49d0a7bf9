/*
 * Leaves tagging without effect: the bodies are empty, including setTagMotion, which
 * setHomeStealTag calls.
 */
namespace LateInnings;

// Tags.
public partial class Fielder
{
    public void afterTagMotion() { }
    public void setLongTagState() { }

    public void tagDelay() { }
    public void setTagMotion() { }
    public void taggingFrame() { }
}
