/*
 * Parses JSON by recursive descent over one string, with _position as the shared cursor. Parse
 * takes the next token and ParseByToken picks the method for it, which calls back for nested
 * values. NextToken consumes closing brackets, commas and words, but leaves opening brackets,
 * colons, quotes and numbers for the caller to step over, so a change to either side must keep the
 * cursor where the other expects it.
 */
using System.Globalization;
using System.Text;

namespace Quarn;

/// <summary>
/// Reads a text of <see cref="JsonWriter"/>. Where it names types the values are objects of them, else dictionaries,
/// arrays, texts, numbers and booleans.
/// </summary>
public sealed class JsonReader(string jsonString, bool verbose)
{
    /// <summary>
    /// Characters that end a bare word, so that 5] is read as 5.
    /// </summary>
    private const string WordBreak = "{}[],:\"";
    private const int MaxDepth = 128;
    private const int ContextLinesBefore = 20;
    private const int ContextLinesAfter = 10;

    private readonly string _json = jsonString;
    private int _position;
    private int _depth;

    /// <summary>Reads one value; what follows it is ignored.</summary>
    public object? Parse()
    {
        // Without verbose the filter lets the first exception out with its own type; with it,
        // callers get a plain Exception that keeps just the message and adds the place.
        try
        {
            return ParseByToken(NextToken());
        }
        catch (Exception exception) when (verbose)
        {
            // Line breaks before the cursor, so the first line counts as 0. The column is taken
            // from the last break: cursor 10 with a break at 6 gives 3, and with no break
            // LastIndexOf gives -1 and the cursor itself is the column.
            var linesCount = _json.AsSpan(0, _position).Count('\n');
            throw new Exception("Serialization.Json: Json parse error")
            {
                Data =
                {
                    ["BeforeLine"] = linesCount,
                    ["CharactersCountInLine"] = _position - (_json.AsSpan(0, _position).LastIndexOf('\n') + 1),
                    ["Exception"] = exception.Message,
                    ["AroundLineContext"] = GetLinesAround(linesCount)
                }
            };
        }
    }

    private object? ParseByToken(Token token) => token switch
    {
        Token.CurlOpen => ParseNested(ParseDictOrObject),
        Token.SquareOpen => ParseNested(ParseArray),
        Token.String => ParseString(),
        Token.Number => ParseNumber(),
        Token.True => true,
        Token.False => false,
        Token.Null => null,
        _ => throw new Exception("Invalid token")
    };

    private object? ParseNested(Func<object?> parse)
    {
        // Bounds the recursion, as a stack overflow can't be caught in .NET: 128 open brackets
        // pass, the 129th throws.
        if (++_depth > MaxDepth)
            throw new InvalidDataException("Serialization.Json: Value is nested too deeply");
        var value = parse();
        _depth--;
        return value;
    }

    private object? ParseDictOrObject()
    {
        var members = new Dictionary<string, object?>();
        var isFirst = true;
        _position++;
        while (true)
        {
            switch (NextItem(isFirst, Token.CurlClose, "members", "Dictionary"))
            {
                case Token.None:
                    return null;
                case Token.CurlClose:
                    // Nested values have been converted by now, so conversion goes from the inside
                    // out.
                    return TypedConversion.ConvertAnnotated(members);
            }
            isFirst = false;

            var name = ParseString();
            if (NextToken() != Token.Colon)
                throw new Exception("Expected object colon");
            _position++;
            var value = ParseByToken(NextToken());
            // The value of a comment is still parsed, to move the cursor past it. A repeated name
            // makes Add throw, while comments may repeat.
            if (name != "$comment")
                members.Add(name, value);
        }
    }

    private object? ParseArray()
    {
        var elements = new List<object?>();
        _position++;
        while (true)
        {
            var token = NextItem(elements.Count == 0, Token.SquareClose, "elements", "Array");
            if (token == Token.None)
                return null;
            if (token == Token.SquareClose)
                return elements.ToArray();
            elements.Add(ParseByToken(token));
        }
    }

    /// <summary>Skips the commas before the next item or the closing bracket, and checks their number.</summary>
    private Token NextItem(bool isFirst, Token close, string items, string container)
    {
        var commas = 0;
        Token token;
        while ((token = NextToken()) == Token.Comma)
            commas++;

        // Refuses a trailing comma, as in [1,].
        if (token == close && commas > 0)
            throw new Exception($"Serialization.Json: Parse string - expected closing bracket, found comma in {container}");
        if (isFirst || token == close || token == Token.None)
            return token;
        // [1 2] comes here with 0 commas and [1,,2] with 2, and both throw.
        return commas switch
        {
            0 => throw new Exception($"Serialization.Json: Parse string - expected comma separator between elements in {container}"),
            1 => token,
            _ => throw new Exception($"Serialization.Json: Parse string - found multiple commas in a row between {items} in {container}")
        };
    }

    private string ParseString()
    {
        var builder = new StringBuilder();
        _position++;
        while (_position < _json.Length)
        {
            var character = _json[_position++];
            if (character == '"')
                break;
            if (character != '\\')
                builder.Append(character);
            else if (_position < _json.Length)
                AppendEscaped(_json[_position++], builder);
        }
        return builder.ToString();
    }

    private void AppendEscaped(char letter, StringBuilder builder)
    {
        switch (letter)
        {
            case '"' or '/' or '\\': builder.Append(letter); break;
            case 'b': builder.Append('\b'); break;
            case 'f': builder.Append('\f'); break;
            case 'n': builder.Append('\n'); break;
            case 'r': builder.Append('\r'); break;
            case 't': builder.Append('\t'); break;
            case 'u':
                if (_json.Length - _position < 4)
                    throw UnexpectedEnd();
                builder.Append((char)ushort.Parse(_json.AsSpan(_position, 4), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture));
                _position += 4;
                break;
        }
    }

    private object ParseNumber()
    {
        var word = PeekWord();
        _position += word.Length;
        // Whole numbers become int if they fit, else long: 5 is an int, 3000000000 a long. The
        // cast to object keeps the conditional from widening the int to long.
        if (long.TryParse(word, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number))
            return number is >= int.MinValue and <= int.MaxValue ? (int)number : (object)number;
        // Catches whole numbers above long.MaxValue, such as 18446744073709551615.
        if (ulong.TryParse(word, NumberStyles.None, CultureInfo.InvariantCulture, out var largeNumber))
            return largeNumber;
        // Just digits and signs that fit no integer type: throws, since a double would silently
        // lose digits.
        if (!word.AsSpan().ContainsAnyExcept("-0123456789"))
            throw new OverflowException($"Serialization.Json: Number {word} is too large");
        // Fractions, exponents, NaN and Infinity end here.
        return double.Parse(word, NumberStyles.Float, CultureInfo.InvariantCulture);
    }

    private Token NextToken()
    {
        // Peek throws at the end of the text, so the loop checks for the end itself after each
        // step.
        while (char.IsWhiteSpace(Peek()))
        {
            _position++;
            if (_position == _json.Length)
                return Token.None;
        }

        switch (Peek())
        {
            case '{': return Token.CurlOpen;
            case '[': return Token.SquareOpen;
            case ':': return Token.Colon;
            case '"': return Token.String;
            case '-' or (>= '0' and <= '9'): return Token.Number;
            case '}': _position++; return Token.CurlClose;
            case ']': _position++; return Token.SquareClose;
            case ',': _position++; return Token.Comma;
        }

        var word = PeekWord();
        // Not consumed, because ParseNumber reads the word again.
        if (word is "NaN" or "Infinity")
            return Token.Number;
        _position += word.Length;
        return word switch
        {
            "true" => Token.True,
            "false" => Token.False,
            "null" => Token.Null,
            _ => Token.None
        };
    }

    private char Peek() => _position < _json.Length ? _json[_position] : throw UnexpectedEnd();

    /// <summary>
    /// Looks ahead without moving the cursor; callers add the length themselves.
    /// </summary>
    private string PeekWord()
    {
        var end = _position;
        while (end < _json.Length && !char.IsWhiteSpace(_json[end]) && !WordBreak.Contains(_json[end]))
            end++;
        return _json[_position..end];
    }

    private string GetLinesAround(int line)
    {
        var lines = _json.Split('\n');
        var first = Math.Max(1, line - ContextLinesBefore);
        var last = Math.Min(lines.Length, line + ContextLinesAfter);
        return "\n" + string.Concat(Enumerable.Range(first, last - first + 1).Select(number => $"{number}  {lines[number - 1]}\n"));
    }

    private static EndOfStreamException UnexpectedEnd() => new("Serialization.Json: Unexpected end of text");

    private enum Token
    {
        None,
        CurlOpen,
        CurlClose,
        SquareOpen,
        SquareClose,
        Colon,
        Comma,
        String,
        Number,
        True,
        False,
        Null
    }
}
