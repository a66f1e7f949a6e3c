using System.Numerics;

namespace com.game.module.LuckDraw;

// What only scripts call.
public sealed partial class LuckDrawTipsView
{
    private const float PetEffectSeconds = 0.75f;

    private SceneObject? trumpEffect;

    // This window has nothing to preload and no effect for a pet; a script that brings one puts its own code in place of these two.
    public void PreloadResource() { }
    public void ShowPetEffect(bool isShown) { }

    public void HidePetAllEffect() => WhileOpen.After(PetEffectSeconds, HidePetEffect);

    public void HidePetEffect() => ShowPetEffect(false);

    public bool RewardIsTrump(int i)
    {
        var isTreasure = IsTreasure(Mode.RewardList[i]);
        isRewardHaveTrump |= isTreasure;
        return isTreasure;
    }

    /// <param name="go">A slot, called "item" or "item" and its number.</param>
    public void ShowRewardTips(SceneObject go)
    {
        var index = int.TryParse(go.Name.Replace("item", ""), out var number) ? number : 0;
        if (Mode.RewardList.ElementAtOrDefault(index) is not { } gift || GoodsConst.IsTrump(gift.id)) return;
        if (GoodsConst.IsEquip(gift.id)) EquiptTipsView.Instance.OpenViewById(gift.id, EquiptTipsState.NoBtns, PopupRule.A_AutoRule, go, null, null);
        else GoodsTipsView.Instance.openViewByGoodsId(gift.id, PopupRule.B_ManualRule, 0, 0);
    }

    public void showCard(PTrump trump, Action? callback) => CommonGetTreasureView.Instance.OpenGetTrump(trump, callback, false);

    public void TremblePet()
    {
        var tremble = once.Get<PositionTween>();
        var rest = tremble == null ? once.Transform.LocalPosition : (tremble.From + tremble.To) / 2;
        tremble ??= once.Add<PositionTween>();
        tremble.From = rest + new Vector3(-1, 1, 0);
        tremble.To = rest + new Vector3(1, -1, 0);
        tremble.Duration = 0.3f;
        tremble.Style = PlayStyle.Loop;
        tremble.Easing = Easing.QuintEaseInOut;
        tremble.Restart(PlayDirection.Forward);
    }

    public void RemoveAllUIEffect()
    {
        EffectMgr.Instance.RemoveAllUIEffect();
        goodsEffctParamList.Clear();
        foreach (var slot in Slots) slot.Flash(null);
    }

    public void PropLightCreatedCallBack(SceneObject effect)
    {
        if (goodsEffctParamList.TryDequeue(out var glow)) SetPropLightColor(effect, glow.EffectColor);
    }

    public void SetPropLightColor(SceneObject effect, Color color) => ModelEffectManager.ShowSpriteColorEffect(effect, color);

    public void TrumpEffectCreatedCallback(SceneObject effect)
    {
        trumpEffect = effect;
        effect.Transform.LocalPosition = effect.Transform.LocalPosition with { Y = 0, Z = -70 };
        effect.SetActive(IsOpened);
        if (!IsOpened) return;
        backdrop.SetActive(false);
        WhileOpen.AtEnd(effect, () => effect.SetActive(false));
    }

    public void HideTrumpEffect()
    {
        trumpEffect?.SetActive(false);
        backdrop.SetActive(true);
        ShowBox(false);
    }
}
