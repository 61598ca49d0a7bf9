/*
 * Plays the flight of one reward card. Fly resets everything and starts the effects; from then on
 * Step advances a clock and Place turns it into position and size. The face appears when an effect
 * sends the turn cue, not at a set time, and the end of CardAnimation brings the name and the
 * amount and clears IsPlaying. One speed drives clock, effects and fill, so Hurry keeps them in
 * step.
 */
using System.Numerics;
using Rarity = LateInnings.GameDefine.eCardRarity;

namespace LateInnings;

/// <summary>
/// The card that rises from a chest and turns. Its light tells its rarity before it does. The chest stands between the two.
/// </summary>
public class FlyingCard : Component
{
    /// <summary>As large as the cards that lie in the chest.</summary>
    private const float StartScale = 0.25f;
    private const float EndScale = 1.5f;
    private const float HurriedSpeed = 10;
    private const string SoundCue = "Sound/";
    private const string TurnCue = SoundCue + "Card Rotation Sound";

    /// <summary>
    /// Needs an entry for each rarity that a reward can have, as the lookup throws on a missing
    /// one.
    /// </summary>
    private static readonly Dictionary<Rarity, Look> looks = new()
    {
        [Rarity.Common] = new("BG_Common", "", null, "card_reveal_common"),
        [Rarity.Rare] = new("BG_Back_Rare", "", "reward_appear_anim_rare", "card_reveal_rare"),
        [Rarity.Epic] = new("BG_Back_Epic", "_epic", "reward_appear_anim_epic", "card_reveal_hero"),
        [Rarity.Legendary] = new("BG_Back_Legendary", "_yellow", "reward_appear_anim", "card_reveal_legend"),
    };

    public Node Lights = null!;
    public Node Front = null!;
    public Figure BagEffectAni = null!;
    public Figure CardAnimation = null!;
    public Figure CardTailEffectAnimation = null!;
    public Figure CardTailEffectAnimation2 = null!;
    public Figure CardFlipAnimation = null!;
    public Figure LegendCardIdleAnimation = null!;
    public Figure NewCardParticleAni = null!;
    public Node Confetti = null!;

    public Node CardMoveBoneFollower = null!;
    public Node CardMoveStartObject = null!;
    public Node CardMoveDestinationObject = null!;
    public RewardCard Face = null!;
    public Image CardBack = null!;
    public Node NewCardMark = null!;
    public Node CardNameObject = null!;
    public Label CardNameText = null!;
    public Node CardRemainObject = null!;
    public Label CardRemainCount = null!;

    public Curve CardMoveCurve = Curve.Linear;
    public Curve CardRotationCurve = Curve.Linear;
    /// <summary>
    /// Clock units to rise take 1 divided by this, so it must be above zero. The turn begins only
    /// when the rise is over.
    /// </summary>
    public float OriginalMoveSpeed = 1;
    public float OriginalRotationSpeed = 1;

    /// <summary>
    /// Runs in card time: real time multiplied by speed, from 0 at each Fly.
    /// </summary>
    private float time;
    private float speed;

    /// <summary>
    /// True from Fly until CardAnimation has ended. The chest window reads it to decide whether a
    /// tap hurries this card or asks for the next.
    /// </summary>
    public bool IsPlaying { get; private set; }

    private Figure[] Effects => [CardAnimation, CardTailEffectAnimation, CardTailEffectAnimation2, CardFlipAnimation];

    public void Fly(Reward reward)
    {
        // The last one fades behind it.
        ClosingPicture.Leave(Front, Lights);
        ClosingPicture.Leave(Lights, Lights);
        Lights.IsOn = Front.IsOn = IsPlaying = true;
        Face.Node.IsOn = true;
        Face.Show(reward);
        Face.PrepareFill();
        var look = looks[reward.Rarity];
        CardBack.Sprite = MainManager.UI.GetAtlas("Card", look.Back);
        CardNameText.Text = reward.Name;
        CardRemainCount.Text = "X" + GameConfig.ChangeNumbertoKNumber(reward.Amount);
        CardBack.Node.IsOn = true;
        ShowFace(false);
        NewCardMark.IsOn = CardNameObject.IsOn = CardRemainObject.IsOn = Confetti.IsOn = false;
        NewCardParticleAni.Node.IsOn = LegendCardIdleAnimation.Node.IsOn = false;
        Play(BagEffectAni, "bag_open_idle_anim" + look.Light, loops: true);
        Play(CardTailEffectAnimation, "reward_effect_anim1" + look.Light);
        // The second trail is for epic and better, which relies on the order of the rarities. A
        // common card has no aura, so its flip effect stays off as well.
        Play(CardTailEffectAnimation2, reward.Rarity >= Rarity.Epic ? look.Aura : null);
        Play(CardFlipAnimation, look.Aura);
        // This motion decides when the card is done; the others are only decoration or bring cues.
        Play(CardAnimation, "reward_effect_anim1")?.Completed.Add(_ => CardAnimationComplete());
        time = 0;
        // Undoes the hurry of the card before.
        SetSpeed(1);
        // Puts the card at its start now; otherwise it would stay where the last one ended until
        // the next Step.
        Place();
    }

    public void Hurry() => SetSpeed(HurriedSpeed);

    protected override void Created()
    {
        // Added once for the component's life, not at each Fly, or each cue would be heard several
        // times.
        foreach (var effect in Effects)
            effect.State.Events.Add(OnCardEvent, this);
    }

    /// <summary>
    /// A card cut short never reaches its end, so IsPlaying has to be cleared here too.
    /// </summary>
    protected override void SwitchedOff() => Lights.IsOn = Front.IsOn = IsPlaying = false;

    protected override void Step()
    {
        if (!Front.IsOn)
            return;
        time += Clock.Step * speed;
        Place();
    }

    private static FigureEntry? Play(Figure figure, string? motion, bool loops = false)
    {
        // The node is off while the figure restarts and comes on only if the motion was found.
        // With a null motion it just stays off, which is how an effect is left out.
        figure.Node.IsOn = false;
        figure.Restart();
        var entry = motion == null ? null : figure.State.Play(0, motion, loops);
        figure.Node.IsOn = entry != null;
        return entry;
    }

    /// <summary>Parts of the face reach beyond the back, so it is unseen until the card turns.</summary>
    private void ShowFace(bool shown) => Face.Node.LocalScale = shown ? Vector3.One : Vector3.Zero;

    private void SetSpeed(float value)
    {
        // The card's fill gets the same speed, so a hurried card also fills faster.
        speed = Face.FillSpeed = value;
        foreach (var effect in Effects)
            effect.State.Speed = value;
    }

    private void Place()
    {
        // The time is capped before the curve and the result after it, so a curve that overshoots
        // can't carry the card past its goal.
        var risen = Math.Clamp(CardMoveCurve.At(Math.Min(1, time * OriginalMoveSpeed)), 0, 1);
        // With both speeds at 1 the rise takes the time from 0 to 1 and the turn from 1 to 2; at
        // 1.5 turned is 0.5.
        var turned = Math.Clamp((time - (1 / OriginalMoveSpeed)) * OriginalRotationSpeed, 0, 1);
        var scale = float.Lerp(StartScale, EndScale, risen);
        CardMoveBoneFollower.Position = Vector3.Lerp(CardMoveStartObject.Position, CardMoveDestinationObject.Position, risen);
        // Only the width follows the turn: a curve value of 0 is full width and 1 is edge-on.
        // Halfway up, before the turn, the scale is 0.875.
        CardMoveBoneFollower.LocalScale = new Vector3(scale * (1 - CardRotationCurve.At(turned)), scale, scale);
    }

    private void OnCardEvent(FigureEvent cue)
    {
        // The rest of the name is the sound to play. The turn cue has the prefix as well, so it is
        // heard and then also turns the card.
        if (cue.Name.StartsWith(SoundCue, StringComparison.Ordinal))
            MainManager.Sound.PlayOneShotSound(cue.Name[SoundCue.Length..]);
        if (cue.Name != TurnCue)
            return;
        CardBack.Node.IsOn = false;
        ShowFace(true);
        // The rarity's own sound comes with the face, so it gives nothing away before the turn.
        MainManager.Sound.PlayOneShotSound(looks[Face.Reward.Rarity].Sound);
        Confetti.IsOn = Face.Reward.Rarity == Rarity.Legendary;
        NewCardMark.IsOn = Face.Reward.IsNew;
        if (NewCardMark.IsOn)
            Play(NewCardParticleAni, "fx_card_new");
    }

    private void CardAnimationComplete()
    {
        // From here on a tap brings the next card.
        IsPlaying = false;
        CardTailEffectAnimation.Node.IsOn = CardTailEffectAnimation2.Node.IsOn = false;
        CardNameObject.IsOn = true;
        // The amount is shown for cards only.
        CardRemainObject.IsOn = Face.Reward.IsCard;
        Face.StartFill();
        if (Face.Reward.Rarity != Rarity.Legendary)
            return;
        Play(LegendCardIdleAnimation, "reward_effect_unfold_anim");
        // Queued behind the unfolding, so the loop starts when that has ended.
        LegendCardIdleAnimation.State.Queue(0, "reward_effect_idle_anim", loops: true);
    }

    /// <param name="Light">Ends the names of the chest's glow and of the trail.</param>
    private sealed record Look(string Back, string Light, string? Aura, string Sound);
}
