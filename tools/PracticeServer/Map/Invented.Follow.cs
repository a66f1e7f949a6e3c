using System.Numerics;

namespace Lanternvale.PracticeServer.Map;

// A team mate keeps at the leader's heel, and strikes at whatever the leader is fighting.
public sealed partial class Invented
{
    private const float Heel = 3, Leash = 12;
    private const double Glance = 0.5;

    private Hero? _leader;

    /// <summary>It lasts until the mate leaves the place.</summary>
    public void Follow(Hero leader)
    {
        _leader = leader;
        _prey = null;
        _restsUntil = 0;
        if (!IsHere) Return();
    }

    private void KeepUp(Hero leader, double now)
    {
        _restsUntil = now + Glance;
        if (leader.Place != _place) return;
        var there = new Vector2(leader.X, leader.Y);
        if (_prey is not { IsAlive: true } || Beast.Apart(there, _prey.At) > Leash)
        {
            _prey = _place.IsSynchronised ? _place.Beasts.Find(beast => beast.IsAlive && beast.Foe == leader && Beast.Apart(there, beast.At) <= Leash) : null;
            _blows = 0;
        }
        if (_prey != null) Hunt(now);
        else if (Beast.Apart(_at, there) > Heel && _place.Near(there, 2) is { } beside) WalkTo(beside);
    }
}
