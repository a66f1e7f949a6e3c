namespace com.game.module.Battle;

/// <summary>The skills that were pressed while the hero was still busy with another one. They follow in their order, but a roll goes first.</summary>
internal sealed class PressedTooSoon
{
    private const double Patience = 3;

    private readonly List<(int Slot, double Until)> waiting = [];

    public void Keep(SkillController casts, int slot)
    {
        if (!IsBusy(casts, slot) || !casts.IsNext(slot) || waiting.Exists(press => press.Slot == slot)) return;
        waiting.Insert(slot == SkillController.Roll ? 0 : waiting.Count, (slot, Clock.Time + Patience));
    }

    public void Clear() => waiting.Clear();

    public void Step(SkillController casts)
    {
        for (var i = waiting.Count - 1; i >= 0; i--)
            if (Clock.Time > waiting[i].Until || MeVo.instance.CurHp == 0 || !casts.IsNext(waiting[i].Slot)) waiting.RemoveAt(i);
        if (waiting is not [var (slot, _), ..] || IsBusy(casts, slot)) return;
        waiting.RemoveAt(0);
        casts.RequestUseSkill(slot);
    }

    private static bool IsBusy(SkillController casts, int slot) =>
        !casts.IsSkillCdReady(slot) || casts.SkillList.Count > 0
            || casts.MeController?.ACTControler is not { State: <= ActionState.RUN or (>= ActionState.ATTACK1 and <= ActionState.ATTACK4) };
}
