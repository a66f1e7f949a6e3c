/*
 * Ties a monster to the bar, name plate and foot mark it shows while it is the player's target.
 * InitHealthView and InitMonsterNickName take over the floating items, MyDataUpdate refreshes them
 * whenever health changes, and HideMonsterNickName or HpViewDispose gives them up. Timers and
 * callbacks may come after the items are gone, so the methods check that these still exist before
 * touching them.
 */
using com.game.module.main;

namespace com.world.bases;

// The player's target shows its health and its name, and a mark under its feet.
public partial class MonsterDisplay
{
    private const int Ordinary = 1, Mindless = 2;

    /// <summary>The mark under the target's feet.</summary>
    public SceneObject? effect { get; set; }

    /// <summary>The monster shows what the player's target does.</summary>
    public bool havInfo { get; private set; }

    public override void InitHealthView(SceneObject healthView)
    {
        // The view stays hidden at the end of this; ShowNickName or a later change of health
        // brings the bar out.
        havInfo = true;
        _healthSlider = healthView.Find("health")?.Get<ProgressBar>();
        ShowHealth();
        _healthFollowTarget = healthView.Get<UIFollowTarget>();
        _healthFollowTarget?.handler = HpUpdateHandler;
        healthView.SetActive(false);
    }

    /// <summary>Takes the item with the name; without one, the known name is written anew.</summary>
    public void InitMonsterNickName(SceneObject? go)
    {
        if (go != null)
        {
            _nickName = go;
            // The timer is not cancelled when the target changes; ShowNickName does nothing once
            // the plate is gone.
            Timers.After(0.2f, ShowNickName);
            return;
        }
        ShowNickName();
        Timers.After(1, ShowNickName);
    }

    public void ShowNickName()
    {
        // Kinds of a type other than 1 and 2 get no text here, and their bar is not switched on.
        if (!_nickName.Exists || MonsterVo is not { type: Ordinary or Mindless } kind || Monster is not { } monster) return;
        // The monster's own level wins; at level 0 the kind's counts, so 0 with a kind of 12 reads
        // "LV.12".
        _nickName.Get<Label>("label")?.Text = $"LV.{(monster.Level != 0 ? monster.Level : kind.lvl)} {monster.Name}";
        if (Controller?.GoHealth is { IsDestroyed: false } bar) bar.SetActive(true);
        if (!_healthSlider.Exists) return;
        _healthSlider.Object.SetActive(true);
        ShowHealth();
    }

    public void InitMonsterName(SceneObject healthView) => healthView.Get<Label>("label")?.Text = Vo?.Name ?? "";

    /// <summary>The monster is no longer the player's target.</summary>
    public void HideMonsterNickName()
    {
        havInfo = false;
        Dispose(_nickName);
        // Has to be asked before the field is cleared below, since the slider tells whether there
        // is a bar to dispose of.
        if (_healthSlider != null) Dispose(Controller?.GoHealth);
        Dispose(effect);
        _nickName = null;
        _healthSlider = null;
        effect = null;
    }

    public override void Dispose()
    {
        HideMonsterNickName();
        base.Dispose();
    }

    /// <summary>
    /// Reaches the view through its follower instead of the controller, and leaves havInfo as it
    /// is.
    /// </summary>
    public void HpViewDispose()
    {
        Dispose(_healthFollowTarget is { IsDestroyed: false } follower ? follower.Object : null);
        Dispose(_healthSlider is { IsDestroyed: false } slider ? slider.Object : null);
        Dispose(_nickName);
        Dispose(effect);
        _healthFollowTarget = null;
        _healthSlider = null;
        _nickName = null;
        effect = null;
    }

    /// <summary>Keeps the bar above the body, also while that flies through the air.</summary>
    public void HpUpdateHandler(UIFollowTarget target)
    {
        // A body at local height 0 is on the ground, and the handler then leaves the bar alone.
        if (GoCloth is not { IsDestroyed: false } body || body.Transform.LocalPosition.Y == 0) return;
        if (target is not { gameCamera: { } game, uiCamera: { } ui }) return;
        var place = body.Transform.Position;
        // The world and the interface have separate cameras, so the point above the body goes
        // through viewport coordinates from one to the other.
        target.Transform.Position = ui.ViewportToWorld(game.WorldToViewport(place with { Y = place.Y + Top }));
        var local = target.Transform.LocalPosition;
        // Read only after the move above, because depth is to equal the new local height.
        target.Transform.LocalPosition = local with { Z = local.Y };
    }

    public void MyDataUpdate(int code)
    {
        if (code != BaseRoleVo.DATA_HP_UPDATE || Monster is not { } monster) return;
        ShowHealth();
        var screen = MainTopLeftView.Instance;
        // Comes before the flag is cleared at the end, so a killing blow is still judged by the
        // old value.
        ShowOnScreen(screen, monster);
        if (monster.CurHp != 0)
        {
            if (!_healthSlider.Exists) return;
            ShowBar(!monster.isHide() && !NoBeFind);
            if (_healthFollowTarget is { IsDestroyed: false, gameCamera: not null }) _healthFollowTarget.Place();
            if (Controller?.GoGTH is { IsDestroyed: false, ActiveSelf: true } mark) mark.SetActive(false);
            return;
        }
        // Health has reached 0. Without a bar the head on the screen stays, but the flag is
        // cleared either way.
        if (_healthSlider.Exists)
        {
            screen.btn_othershead?.SetActive(false);
            HpViewHide();
        }
        DamageCheck.Instance.ShowOtherHead = false;
    }

    private void ShowOnScreen(MainTopLeftView screen, MonsterVo monster)
    {
        // && binds before ||: a head already shown counts as wanted even on the world boss map or
        // with isShowHead at 0.
        var isWanted = MeVo.instance.mapId != MapTypeConst.WORLD_BOSS && MapMode.isShowHead != 0 || screen.IsOtherShown;
        var isShown = screen.IsOtherShown && screen.MonsterInfo == monster; // whoever strikes it, and whatever has fallen beside it
        // If the head shows this monster, it is refreshed even with ShowOtherHead false; if it
        // shows another, this one replaces it only with the flag set. Qualities 1 and 2 are left
        // out in both cases.
        if (!isWanted || !isShown && !DamageCheck.Instance.ShowOtherHead || MonsterVo?.quality is 1 or 2) return;
        screen.GetMonsterInfo(monster);
        screen.btn_othershead?.SetActive(true);
    }
}
