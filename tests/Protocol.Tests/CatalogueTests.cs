/*
 * Checks the protocol as a whole by walking over the classes and request writers that Catalogue
 * finds. One test compares their numbers per module with a fixed table; the others fill each class
 * or parameter list from Samples, send it through a ProtoStream and compare what comes back.
 * Messages and structures are written by ServerWriter and read by their own read method, while
 * requests go the other way, from the Module writers to RequestReader. Each walk has a fixed seed,
 * so a failure repeats.
 */
using System.Collections;
using System.Reflection;

namespace Lanternvale.Tests;

/// <summary>One walk over every class of the protocol.</summary>
public class CatalogueTests
{
    // module:messages/requests
    private const string Modules = """
        1:14/8 3:34/24 4:50/21 5:43/36 6:29/22 7:23/14 8:57/43 9:4/4 10:27/20 11:4/3 12:9/6 13:36/22 14:57/48 15:7/5
        16:3/2 17:2/2 19:13/8 20:4/3 21:10/9 22:6/4 24:2/2 25:5/5 26:26/19 27:3/3 28:1/1 29:93/86 30:0/13 31:71/51
        32:3/3 33:9/6 34:2/2 35:6/5 36:16/8 37:7/5 38:63/19 39:3/3 40:7/7 41:3/3 42:3/2 43:3/3 44:5/4 45:9/10 46:8/3
        47:15/4 48:3/2 49:32/13 50:31/22 51:19/9 52:14/7 53:7/6 54:13/9 55:40/10 56:7/6 57:4/4 58:9/4 59:9/7 60:14/13
        61:46/21 62:3/3 63:13/9 64:4/4 65:21/11 66:10/9 67:7/5 68:11/9 69:13/11 70:4/4 71:20/19 72:8/8 73:6/6 74:11/7
        75:5/2 76:34/33 77:37/29 78:4/4 79:7/6 80:10/5 81:18/11 82:19/8 83:5/4 84:3/1 85:15/7 86:3/2 87:2/2 88:7/5
        89:4/2 90:9/6 91:22/10 92:1/1 93:9/0 94:6/1 98:13/11 102:19/9 103:7/5 106:4/4 107:8/8 108:7/5 110:34/32
        111:12/8 112:6/5 113:9/7 114:1/1 115:17/16 116:10/7 117:26/25 118:4/4 119:5/5 120:7/6 121:6/6 122:4/4 123:8/7
        124:13/12 125:12/10 126:3/3 127:1/1 128:5/4 129:6/6 130:10/8
        """;

    [Fact]
    public void Nothing_is_missing()
    {
        var messages = Catalogue.Messages.ToLookup(type => Catalogue.CodeOf(type.Name).Module);
        var requests = Catalogue.Requests.ToLookup(method => Catalogue.CodeOf(method.Name).Module);
        // Union keeps modules that have only messages or only requests; the lookup of the other
        // side then yields an empty group instead of failing, as in 30:0/13 and 93:9/0.
        var modules = messages.Select(m => m.Key).Union(requests.Select(m => m.Key)).Order()
            .Select(module => $"{module}:{messages[module].Count()}/{requests[module].Count()}");

        // The layout of the table is free, but its entries must stay in ascending module order,
        // since the two sequences are compared by position.
        Assert.Equal(Modules.Split((char[])[' ', '\n'], StringSplitOptions.RemoveEmptyEntries), modules);
        Assert.Equal(370, Catalogue.Structures.Length);
        Assert.Equal(20, Catalogue.Messages.Concat(Catalogue.Structures).Count(type => type.IsDefined(typeof(ChecksumAttribute))));
    }

    [Fact]
    public void Every_message_survives_the_wire()
    {
        var samples = new Samples(seed: 1);
        foreach (var type in Catalogue.Messages)
        {
            var (module, sub) = Catalogue.CodeOf(type.Name);
            // The code holds the module in the high byte and the sub number in the low one:
            // RoleChangeNameMsg_3_7 has 3 * 256 + 7 = 775.
            Assert.Equal(module * 256 + sub, type.GetMethod("getCode")!.Invoke(null, null));

            object sent = samples.Of(type);
            byte[] wire = ServerWriter.Encode(sent).ToArray();
            var (received, end) = Read(type, wire, position: 2);

            Assert.Null(Samples.Difference(sent, received) is { } difference ? type.Name + difference : null);
            // Equal values are not enough: a reader that leaves bytes behind would pass the
            // comparison, so the end position must also be the length of the message.
            Assert.Equal(wire.Length, end);
        }
    }

    [Fact]
    public void Every_structure_survives_the_wire_and_the_copies()
    {
        var samples = new Samples(seed: 2);
        foreach (var type in Catalogue.Structures)
        {
            // Structures that derive from BaseProto also get extra data. Catalogue.Fields leaves
            // it out, so it is checked by itself below: the deep copy has none, and the shallow
            // copy shares the same object.
            object original = samples.Of(type);
            (original as BaseProto)?.SetExData("extra", 1);

            var stream = new ProtoStream();
            ServerWriter.Write(stream, original);
            object received = Read(type, stream.ToArray(), position: 0).Value;
            AssertSame(type, original, received);

            object deep = type.GetMethod("DeepCopy")!.Invoke(original, null)!;
            AssertSame(type, original, deep);
            Assert.Null((deep as BaseProto)?.exData);

            object shallow = type.GetMethod("ShallowCopy")!.Invoke(original, null)!;
            AssertSame(type, original, shallow);
            Assert.Same((original as BaseProto)?.exData, (shallow as BaseProto)?.exData);

            // Sharing matters only for objects that can be changed, so value types and strings are
            // left out. For lists and nested structures the shallow copy must hold the very same
            // object and the deep copy a different one.
            foreach (var field in Catalogue.Fields(type).Where(f => !f.FieldType.IsValueType && f.FieldType != typeof(string)))
            {
                Assert.Same(field.GetValue(original), field.GetValue(shallow));
                Assert.NotSame(field.GetValue(original), field.GetValue(deep));
            }
        }
    }

    [Fact]
    public void Every_request_reaches_the_server()
    {
        var samples = new Samples(seed: 3);
        // Writers without a ProtoStream result, such as those of module 30, write into a stream
        // they are given and put no header there, so RequestReader could not tell which request it
        // has.
        foreach (var writer in Catalogue.Requests.Where(method => method.ReturnType == typeof(ProtoStream)))
        {
            object[] sent = [.. writer.GetParameters().Select(parameter => samples.Value(parameter.ParameterType))];
            var stream = (ProtoStream)writer.Invoke(null, sent)!;
            Assert.Equal(stream.Length, stream.Position);

            stream.Position = 0;
            object request = RequestReader.Read(stream);
            // Difference compares the two arrays by index, so the request class must declare its
            // fields in the order of the writer's parameters; a different number of them shows as
            // [count].
            object[] received = [.. Catalogue.Fields(request.GetType()).Select(field => field.GetValue(request)!)];
            Assert.Null(Samples.Difference(sent, received) is { } difference ? writer.Name + difference : null);
            Assert.Equal(0, stream.Remaining);
        }
    }

    private static void AssertSame(Type type, object original, object copy) =>
        Assert.Null(Samples.Difference(original, copy) is { } difference ? type.Name + difference : null);

    /// <summary>
    /// The position decides how a leading checksum is treated: at 0 the body opens the stream and
    /// the sum is compared, at 2 it is passed over.
    /// </summary>
    private static (object Value, int End) Read(Type type, byte[] wire, int position)
    {
        object value = Activator.CreateInstance(type)!;
        var stream = new ProtoStream(wire, position);
        type.GetMethod("read")!.CreateDelegate<Action<ProtoStream>>(value)(stream);
        return (value, stream.Position);
    }
}
