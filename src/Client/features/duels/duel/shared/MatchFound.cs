namespace com.game.module.Duel;

/// <summary>The two who are about to fight: the piece "match-found".</summary>
public sealed class MatchFound : Component
{
    public void Show(byte job, string? name)
    {
        Fill("headMy", MeVo.instance.job, MeVo.instance.Name);
        Fill("headEnemy", job, name);
        Object.SetActive(true);
        foreach (var tween in Object.GetAllBelow<TweenComponent>(includeInactive: true)) tween.Begin();
    }

    public void Hide() => Object.SetActive(false);

    private void Fill(string head, byte job, string? name)
    {
        Object.Get<Sprite>(head)!.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(job);
        Object.Get<Label>(head + "/name")!.Text = Verbatim(name);
    }
}
