using System.Numerics;

namespace com.world.bases;

// The effects by which one sees an actor's buffs.
public partial class BaseControler
{
    private const float Beside = 0.1f;
    private const int AtMiddle = 2, AtFeet = 3;

    private readonly Dictionary<uint, SceneObject> buffEffDic = [];

    /// <summary>Nobody is to see where the actor is.</summary>
    private bool IsHidden => Me is { NoBeFind: true } || Me?.GetMeVoByType<BaseRoleVo>()?.isHide() == true;

    /// <summary>Shows a buff's effect, or hides it; cleared, it is forgotten. Answers the buff at level 1.</summary>
    public virtual SysBuffVo? SetBuffEffect(uint buffID, bool state, bool clear)
    {
        if (BaseDataMgr.instance.GetSysBuffVo(buffID, 1) is not { } buff) return null;
        if (buff.effect == 0) return buff;
        if (!state) HideBuff(buffID, clear);
        else if (buffEffDic.TryGetValue(buffID, out var known) && known.Exists) known.SetActive(!IsHidden);
        else if (Me?.GoCloth is { IsDestroyed: false } body)
            EffectMgr.Instance.CreateMainFollowEffect(
                $"{buff.effect}", body, new(0, HeightOf(buff, body), 0), autoDestroy: false, playedCallBack: () => buffEffDic.Remove(buffID),
                createdCallBack: made => LoadBuffEffect(made, buffID), rotationForMain: !buff.can_turn);
        return buff;
    }

    /// <summary>Takes an effect over that has come. The buff may have gone meanwhile, or have been shown a second time.</summary>
    public void LoadBuffEffect(SceneObject? obj, uint buffID)
    {
        if (obj == null) return;
        if (buffEffDic.Remove(buffID, out var last)) End(last);
        if (isDisposed || Me?.GetMeVoByType<BaseRoleVo>()?.GetBuffForBuffId(buffID) == null)
        {
            End(obj);
            return;
        }
        buffEffDic[buffID] = obj;
        if (IsHidden) obj.SetActive(false);
    }

    /// <summary>Shows the effects of all buffs that the actor has.</summary>
    public void ShowBuffEffect()
    {
        foreach (var buff in Me?.GetMeVoByType<BaseRoleVo>()?.Buffer.ToArray() ?? []) SetBuffEffect(buff.id, state: true, clear: true);
    }

    public void DisposeBuffEffect()
    {
        foreach (var effect in buffEffDic.Values.ToArray()) End(effect);
        buffEffDic.Clear();
    }

    private void HideBuff(uint buffID, bool clear)
    {
        if (!buffEffDic.TryGetValue(buffID, out var effect)) return;
        if (!clear)
        {
            if (effect.Exists) effect.SetActive(false);
            return;
        }
        buffEffDic.Remove(buffID);
        End(effect);
    }

    private static void End(SceneObject effect)
    {
        if (!effect.Exists) return;
        if (effect.Get<EffectControler>() is { } controler) controler.Clear(true);
        else effect.Destroy();
    }

    /// <summary>At the body's middle, at its feet or above its head.</summary>
    private float HeightOf(SysBuffVo buff, SceneObject body)
    {
        var (middle, size) = Me is ActionDisplay { BoxCollider: { IsDestroyed: false } box } ? (box.Center.Y, box.Size.Y) : (0, 0);
        var scale = body.Transform.LocalScale.Y;
        return buff.eff_position switch
        {
            AtMiddle => middle * scale,
            AtFeet => (middle - size * 0.5f) * scale + Beside,
            _ => (middle + size * 0.5f) * scale + Beside,
        };
    }
}
