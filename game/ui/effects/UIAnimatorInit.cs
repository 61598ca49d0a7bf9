namespace LateInnings;

/// <summary>Begins a button's animations in the state that the button is in.</summary>
public class UIAnimatorInit : Component
{
    private AnimationPlayer? animator;
    private Button? ButtonObj;

    protected override void Created()
    {
        (animator, ButtonObj) = (Get<AnimationPlayer>(), Get<Button>());
        animator?.Enabled = false;
    }

    protected override void FirstStep()
    {
        if (animator == null)
            return;
        animator.Enabled = true;
        if (ButtonObj != null)
            animator.Trigger(ButtonObj.Interactable ? "Normal" : "Disabled");
    }
}
