/*
 * Works out which rewards of a bet can still be claimed, and shows one of them in its slot. Claims
 * gives a text for each kind, and the panel hands each text to its own BetPrize through Offer,
 * where null means nothing to claim. Show sets the item separately. The glow is loaded when first
 * needed, and its copy is found again by the name "effect", so that name must stay the same in
 * Offer and LightUp.
 */
namespace com.game.module.SummonedBoss;

/// <summary>One of the two rewards of a bet. While it can be claimed its slot glows, and a click on it claims.</summary>
public sealed class BetPrize(SceneObject place, string slotName, RewardType type, Lifetime whileOpen)
{
    private const string Glow = "30048";

    private readonly ItemContainer slot = place.Get<ItemContainer>(slotName)!;
    private readonly SceneObject claim = place.Find("rewardimg")!;

    /// <summary>The words for each of the two rewards that can be claimed now.</summary>
    public static (string? Win, string? Comfort) Claims(PRandomBoss boss)
    {
        if (boss.betRate == 0 || boss.bossState == (byte)BossStateType.Guessing) return default;
        var chosen = boss.betBoss.Count;
        var rate = boss.betRate;
        var isRight = boss.betBoss.Contains(boss.bornBoss);
        // Three choices at rate 5 leave (3 - 1) * 5 = 10 comforts after a right bet and 3 * 5 = 15
        // after a wrong one.
        var comforts = (isRight ? chosen - 1 : chosen) * rate;
        // The state adds up the claimed types, Win 1 and Fail 2. A right bet with two choices or
        // more can reach 3, which falls to the default, as does a right single choice at 1, since
        // it has no comfort to follow.
        return (boss.rewardState, isRight) switch
        {
            (0, true) => (Word("BossRandomView_1300", rate), chosen >= 2 ? Word("BossRandomView_1400", comforts) : null),
            (0, false) => (null, Word("BossRandomView_1500", comforts)),
            ((byte)RewardType.Win, _) when chosen >= 2 => (null, Word(isRight ? "BossRandomView_1000" : "BossRandomView_1100", comforts)),
            ((byte)RewardType.Fail, true) => (Word("BossRandomView_1200", rate), null),
            _ => default,
        };
    }

    public void Show(uint goodsId)
    {
        slot.Show(goodsId);
        place.Get<Label>("reward_desc")!.Text = BaseDataMgr.instance.Find<SysItemVo>(goodsId)?.use_tips ?? "";
    }

    /// <param name="words">None when there is nothing to claim.</param>
    public void Offer(string? words)
    {
        claim.SetActive(words != null);
        claim.Get<Label>("Label")!.Text = words ?? "";
        claim.Get<UIWidgetContainer>()!.onClick = _ => BossRandomMode.Instance.RequestReward(type);
        slot.Object.Find("effect")?.SetActive(words != null);
        if (words != null && slot.Object.Find("effect") == null) whileOpen.Load<SceneObject>(UrlUtils.GetUIEffectUrl(Glow), LightUp);
    }

    private void LightUp(SceneObject template)
    {
        // The load can end after the claim has gone, or after an earlier load has put its copy in,
        // so both are checked again here.
        if (!claim.ActiveSelf || slot.Object.Find("effect") != null) return;
        var effect = SceneObject.Copy(template, slot.Object);
        effect.Name = "effect";
        effect.Transform.LocalPosition = default;
        CommonEffectControler.DoGameObject(effect, UrlUtils.GetUIEffectUrl(Glow));
    }
}
