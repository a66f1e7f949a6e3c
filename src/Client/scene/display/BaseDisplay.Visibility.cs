using com.game.module.SystemSetting;
using com.world.bases.consts;

namespace com.world.bases;

// Who may see the actor. It is hidden by its layer, which no camera draws; what floats over it and what surrounds it follow.
public partial class BaseDisplay
{
    /// <summary>The layer from before the actor was hidden.</summary>
    private int thisLayer;
    private bool _Enable;

    /// <summary>How far a story lets the actor be seen.</summary>
    public float _modelAlpha { get; set; }

    /// <summary>The effects around the actor may show.</summary>
    public bool Enable
    {
        get => _Enable;
        set
        {
            _Enable = value;
            SetFashionEffectVisible(value);
        }
    }

    /// <summary>Shows the actor, or hides it while its record says so.</summary>
    public virtual void CheckHide() => setVisible(GetMeVoByType<BaseRoleVo>()?.isHide() != true, true);

    /// <summary>Shows or hides the actor. The own player only fades, unless that is overruled.</summary>
    public void setVisible(bool bVisible, bool checkIsSelf)
    {
        if (IsMe && checkIsSelf) (Controller as ActionControler)?.CheackAlpha();
        else
        {
            if (bVisible) Unhide(); else Hide();
            (Vo as BaseRoleVo)?.SetBuffEffect(bVisible, false);
            if (!bVisible) (this as MonsterDisplay)?.HideMonsterNickName();
        }
        if (Controller is { GoName: not null }) Controller.SetGoNameVisible(bVisible && (!IsMe || MapParser.Instance.NeedSyn));
        if (Type != DisplayType.ROLE) return;
        (Vo as PlayerVo)?.SetTitleActive(bVisible);
        SetFashionEffectVisible(bVisible);
    }

    private void Hide()
    {
        if (!GoBase.Exists) return;
        if (GoBase.Layer != Layers.Transparent) thisLayer = GoBase.Layer;
        GoBase.SetLayer(Layers.Transparent);
        (this as ActionDisplay)?.HpViewHide();
    }

    private void Unhide()
    {
        if (!GoBase.Exists || GoBase.Layer != Layers.Transparent) return;
        GoBase.SetLayer(thisLayer);
        HideRiderAtParties();
        (this as PlayerDisplay)?.HpViewShow();
    }

    /// <summary>The player does not want to see the others, and this is one of them or a pet of theirs.</summary>
    internal bool IsUnwanted => SystemSettingMode.Instance.HidePlayerInMap && Type switch
    {
        DisplayType.ROLE => this != AppMap.Instance.me && Vo is not PlayerVo { isMachine: true },
        DisplayType.PET => GetMeVoByType<TrumpVo>()?.MasterDisplay is var master && (master == null || master != AppMap.Instance.me),
        _ => false,
    };
}
