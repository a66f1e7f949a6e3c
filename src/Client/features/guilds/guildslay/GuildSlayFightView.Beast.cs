/*
 * Puts the beast on its stage and shows each blow as a rising number, a hurt motion and an effect
 * chosen by the blow's type. InitEffect loads the effects in the background into one slot per
 * type, and ShowBlow picks from those slots. A blow that comes before its effect has loaded still
 * gets its number and motion.
 */
using System.Numerics;

namespace com.game.module.GuildSlay;

// The beast, and how a blow shows on it.
public sealed partial class GuildSlayFightView
{
    private const uint Beast = 950301;
    private const float EffectScale = 0.3f, EffectUnit = 320, RiseSeconds = 0.4f, StaySeconds = 2;
    /// <summary>
    /// The place in this list is the blow's type less one, so type 1 plays "10041". The slots in
    /// effects take their number from it.
    /// </summary>
    private static readonly string[] EffectOfKind = ["10041", "20041", "30041"];
    private static readonly Vector3 Chest = new(0, 102, 0), Rise = new(0, 50, 0);

    [Child("start/stage")] private ModelStage stage;
    [Child("start/stage/mode")] private SceneObject stand;
    [Child("start/name")] private Label labName;
    [Child("start/hurt/num")] private Label labHurt;

    private readonly SceneObject?[] effects = new SceneObject?[EffectOfKind.Length];

    private void InitBoss()
    {
        labName.Text = BaseDataMgr.instance.getSysMonsterVo(Beast)?.name ?? "";
        stage.StandMonster(Beast, angle: 160);
        foreach (var effect in effects) effect?.SetActive(false);
        HideHurt();
    }

    private void InitEffect()
    {
        foreach (var (i, id) in EffectOfKind.Index())
        {
            var bundle = UrlUtils.GetSkillEffectUrl(id);
            AssetManager.Instance.LoadAsset<SceneObject>(bundle, template =>
            {
                // The load can end after the stand is gone, or without an asset. The slot then
                // stays null, which ShowBlow passes over.
                if (template == null || !stand.Exists) return;
                // Each turn of the loop has its own i, so loads that finish out of order still
                // land in the right slot.
                var effect = effects[i] = SceneObject.Copy(template, stand);
                effect.SetActive(false);
                CommonEffectControler.DoGameObject(effect, bundle);
                effect.SetLayer(stand.Layer);
                effect.Name = $"{i + 1}";
                effect.Transform.LocalPosition = Chest;
                effect.Transform.LocalScale = new(EffectUnit);
                // The copy is already inactive, so its emitters are found only with
                // includeInactive.
                foreach (var emitter in effect.GetAllBelow<ParticleEmitter>(includeInactive: true))
                {
                    // This comes on top of the transform's scale: a start size of 2 becomes 0.6.
                    emitter.StartSize *= EffectScale;
                    emitter.StartSpeed *= EffectScale;
                    emitter.OverWidget = labTip;
                }
            });
        }
    }

    private void ShowBlow(GuildSlayAttackMsg_98_7 blow)
    {
        var grey = HeadInfoItemManager.GetColor(HeadInfoItemManager.NumColor.Color_gray);
        // The colour code is repeated before every sign, so a hurt of 120 becomes four coloured
        // signs: -, 1, 2 and 0.
        labHurt.Text = string.Concat($"-{blow.hurt}".Select(sign => grey + sign));
        // Back to the start, or the next number would begin where the last one ended its rise.
        labHurt.Transform.LocalPosition = default;
        labHurt.Object.SetActive(true);
        Tweens.MoveLocal(labHurt.Object, Rise, RiseSeconds);
        // The rise of 0.4 seconds and the stay of 2 put the hiding 2.4 seconds after the blow.
        WhileOpen.After(RiseSeconds + StaySeconds, HideHurt);
        stage.PlayOnce(ActionState.NAME_HURT1);
        // Type 0 gives index -1 and type 4 gives 3; both lie outside the slots and yield null
        // instead of throwing.
        if (effects.ElementAtOrDefault(blow.type - 1) is not { } effect) return; // it may still be on its way
        // Switching it off first restarts an effect that is still active from the blow before.
        effect.SetActive(false);
        effect.SetActive(true);
    }

    private void HideHurt() => labHurt.Object.SetActive(false);
}
