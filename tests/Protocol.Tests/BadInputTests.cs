/*
 * Feeds the protocol readers bytes that no correct writer would send and checks that they fail in
 * a controlled way. Random damage is spread over the classes that Catalogue finds, with Samples
 * and ServerWriter supplying the intact bytes. Two narrower tests pin the field name in the error
 * and the refusal of a huge count before the list grows.
 */
namespace Lanternvale.Tests;

public class BadInputTests
{
    /// <summary>
    /// Damaged encodings of every class either decode or fail with the one error that names the field,
    /// and never make the reader allocate out of proportion to what arrived.
    /// </summary>
    [Fact]
    public void Damage_never_does_more_than_fail_one_message()
    {
        // The allowance is a fixed 32 KiB plus 100 bytes for each byte received: 10 damaged bytes
        // must cost less than 32768 + 1000 = 33768.
        const int rounds = 40, costOfAnError = 32 * 1024;
        var random = new Random(4);
        var samples = new Samples(seed: 4);
        foreach (var type in Catalogue.Messages.Concat(Catalogue.Structures))
        {
            var intact = new ProtoStream();
            ServerWriter.Write(intact, samples.Of(type));
            for (int round = 0; round < rounds; round++)
            {
                byte[] wire = Damage(intact.ToArray(), random);
                object target = Activator.CreateInstance(type)!;
                // Bound before the measurement starts, so that reflection is not charged to the
                // reader. A delegate also lets ProtoException through as it is, where
                // MethodInfo.Invoke would wrap it and the catch below would miss it.
                var read = type.GetMethod("read")!.CreateDelegate<Action<ProtoStream>>(target);
                // The checksum of a body is passed over only where it does not open the stream.
                var stream = new ProtoStream([0, 0, .. wire], position: 2);

                long before = GC.GetAllocatedBytesForCurrentThread();
                try
                {
                    read(stream);
                }
                catch (ProtoException error)
                {
                    Assert.Contains('.', error.Field!);
                }
                long allocated = GC.GetAllocatedBytesForCurrentThread() - before;
                Assert.True(allocated < costOfAnError + 100 * wire.Length, $"{type.Name}: {allocated} bytes for {wire.Length}");
            }
        }
    }

    /// <summary>
    /// Overwrites one to three bytes in place, then half the time cuts the tail, possibly down to
    /// nothing. An empty body has no byte to draw and comes back as it is.
    /// </summary>
    private static byte[] Damage(byte[] wire, Random random)
    {
        if (wire.Length == 0)
            return wire;
        for (int i = random.Next(1, 4); i > 0; i--)
            wire[random.Next(wire.Length)] = (byte)random.Next(256);
        return random.Next(2) == 0 ? wire : wire[..random.Next(wire.Length)];
    }

    [Fact]
    public void A_short_message_names_the_class_and_the_field_that_it_lacks()
    {
        var message = new RoleChangeNameMsg_3_7 { code = 1, id = 2, newName = "Ada" };
        byte[] wire = ServerWriter.Encode(message).ToArray();

        // Position 2 skips the module and sub number. Only the last letter of the name is cut off,
        // so code and id still read and the error must fall on newName.
        var error = Assert.Throws<ProtoException>(() => new RoleChangeNameMsg_3_7().read(new ProtoStream(wire[..^1], position: 2)));

        Assert.Equal("RoleChangeNameMsg_3_7.newName", error.Field);
    }

    [Fact]
    public void A_count_that_the_message_cannot_hold_fails_before_anything_is_allocated()
    {
        // 0x7FFF announces 32767 entries with eight bytes left. A new list has capacity 0, so a
        // capacity that is still 0 shows that no room was reserved for them.
        var stream = new ProtoStream([0x7F, 0xFF, 0, 0, 0, 0, 0, 0, 0, 0]);
        List<PKeyValue> list = [];

        Assert.Throws<ProtoException>(() => PKeyValue.readLoop(stream, list));
        Assert.Equal(0, list.Capacity);
    }
}
